namespace Kelvory.Game.Core.Toolbox;

/// <summary>One file and the edits of <see cref="FileTools"/> on it.</summary>
public sealed class FileClass(string path)
{
    public void WriteLine(string last, string append) => FileTools.WriteLine(path, last, append);

    public void Replace(string oldStr, string newStr) => FileTools.Replace(path, oldStr, newStr);
}
