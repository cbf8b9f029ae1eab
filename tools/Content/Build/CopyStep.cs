using Kelvory.Engine.Content;

namespace Kelvory.ContentTool.Build;

/// <summary>Copies the files of a set that the game loads as they are.</summary>
/// <param name="set">A folder of "content"; it has the same name in the built content.</param>
/// <param name="patterns">Which of its files the game needs.</param>
public sealed class CopyStep(string set, params string[] patterns) : IStep
{
    public string Name => set;

    public IEnumerable<string> Sources => [$"content/{set}"];

    public string Version => string.Join(' ', patterns);

    public void Run(string root, string output)
    {
        string folder = Path.Combine(root, "content", set);
        foreach (string file in patterns.SelectMany(pattern => Files.Below(folder, pattern)))
            File.Copy(Path.Combine(folder, file), Files.Prepare(output, $"{set}/{file}"));
    }
}
