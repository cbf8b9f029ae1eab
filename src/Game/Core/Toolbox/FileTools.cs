/*
 * Edits a text file by reading it whole, passing the text through a function and writing the
 * result back if it differs. The editing methods supply that function to Edit, by way of
 * ReplaceInLines where changed lines are counted. Find only reads, so it calls Exists itself.
 */
using System.Text.RegularExpressions;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>Edits of text files, for scripts at design time. A missing file is logged and skipped.</summary>
public static class FileTools
{
    /// <summary>Puts a line of its own before the first line that holds the mark.</summary>
    public static void WriteLine(string path, string last, string append) => Edit(path, text =>
    {
        int mark = text.IndexOf(last, StringComparison.Ordinal);
        if (mark < 0)
        {
            Log.Error($"{path}中没有找到标致{last}");
            return text;
        }

        // Searches up to the end of the mark, so a mark that spans lines counts from its last one.
        // With mark b, "a\nb" gives 1 and becomes "a\nX\n\nb"; in the first line the result is -1,
        // and the insert goes to 0.
        int lineEnd = text.AsSpan(0, mark + last.Length).LastIndexOf('\n');
        return text.Insert(Math.Max(0, lineEnd), $"\n{append}\n");
    });

    public static void Replace(string path, string oldStr, string newStr)
    {
        int changed = ReplaceInLines(path, oldStr, _ => newStr);
        if (changed > 0)
            Log.Info($"{path}   替换次数  {changed}");
    }

    public static void Replace(string path, string oldStr, Func<string, string> newStrFunc) =>
        ReplaceInLines(path, oldStr, newStrFunc);

    public static void RegexReplace(string path, string pattern, string newStr) =>
        Edit(path, text => Regex.Replace(text, pattern, newStr));

    public static void AppendFirst(string path, string msg) => Edit(path, text => msg + text);

    /// <summary>What stands between the two flags, in each line that holds both. The flags are patterns too.</summary>
    public static List<string> Find(string path, string beforeFlag, string afterFlag, bool trim) =>
    [
        .. from line in Exists(path) ? File.ReadAllLines(path) : []
           where line.Contains(beforeFlag) && line.Contains(afterFlag)
           let match = Regex.Match(line, $"(?:{beforeFlag})(?<between>.*?)(?:{afterFlag})")
           where match.Success
           let between = match.Groups["between"].Value
           select trim ? between.Trim() : between,
    ];

    private static int ReplaceInLines(string path, string oldStr, Func<string, string> newStrFunc)
    {
        int changed = 0;
        // An oldStr that holds \n matches nothing, as each line is searched alone. Join runs the
        // lazy Select to its end, so the count is complete on return.
        Edit(path, text => string.Join('\n', text.Split('\n').Select(line =>
        {
            if (!line.Contains(oldStr))
                return line;
            // Counts lines, not hits: two hits in one line add 1 and share one call of newStrFunc.
            changed++;
            return line.Replace(oldStr, newStrFunc(oldStr));
        })));
        return changed;
    }

    private static void Edit(string path, Func<string, string> change)
    {
        if (!Exists(path))
            return;
        string before = File.ReadAllText(path), after = change(before);
        if (after != before)
            File.WriteAllText(path, after);
    }

    private static bool Exists(string path)
    {
        bool exists = File.Exists(path);
        if (!exists)
            Log.Error($"未找到文件:{path}");
        return exists;
    }
}
