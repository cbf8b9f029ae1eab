using Kelvory.Art;
using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Tests;

/// <summary>A temporary root of a repository that holds only what a test plants in it.</summary>
public sealed class ScratchCheckout : IDisposable
{
    public string Root { get; } = Directory.CreateTempSubdirectory("kelvory-").FullName;

    public string PathOf(string file) => Path.Combine(Root, file);

    public void Write(string file, string text = "") => File.WriteAllText(Files.Prepare(Root, file), text);

    /// <summary>Copies a folder of another checkout, by default of the real one.</summary>
    public void Copy(string folder, string? from = null)
    {
        string source = Path.Combine(from ?? Checkout.Root, folder);
        foreach (string file in Files.Below(source))
            File.Copy(Path.Combine(source, file), Files.Prepare(Root, $"{folder}/{file}"));
    }

    public void Dispose() => Directory.Delete(Root, recursive: true);
}
