using Kelvory.Art;
using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Build;

/// <summary>Joins the credits of all sets into one page, and puts the licence texts beside it.</summary>
public sealed class CreditsStep : IStep
{
    public const string Page = "CREDITS.md";

    public string Name => "credits";

    public IEnumerable<string> Sources => [.. Find(Page), .. Find("LICENSE-*")];

    public void Run(string root, string output)
    {
        var pages = Find(Page).Select(page => File.ReadAllText(Path.Combine(root, page)));
        File.WriteAllText(Path.Combine(output, Page), string.Join('\n', pages));
        foreach (string licence in Find("LICENSE-*"))
            File.Copy(Path.Combine(root, licence), Files.Prepare(output, $"licences/{Path.GetFileName(licence)}"));
    }

    private static IEnumerable<string> Find(string pattern) =>
        Files.Below(Checkout.Content, pattern).Select(file => $"content/{file}");
}
