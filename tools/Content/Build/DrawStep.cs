using Kelvory.Art.Packages;

namespace Kelvory.ContentTool.Build;

/// <summary>Lets the drawing kit draw one of its packages.</summary>
public sealed class DrawStep(IPackage package) : IStep
{
    public string Name => package.Name;

    public IEnumerable<string> Sources => package.Sources.Select(source => $"content/{source}");

    public string Version => DrawingCode.Fingerprint(package);

    public void Run(string root, string output)
    {
        try
        {
            package.Write(output);
        }
        catch (AggregateException failures) when (failures.Flatten().InnerException is InvalidDataException fault)
        {
            // Pictures are drawn in parallel, which wraps the exception.
            throw fault;
        }
    }
}
