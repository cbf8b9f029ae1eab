using System.Globalization;
using Kelvory.Engine.Content;

namespace Kelvory.Engine.Audio;

/// <summary>All sounds and songs by name, as "audio/audio.tsv" lists them.</summary>
internal static class Recordings
{
    private const string Folder = "audio/";

    private static (string Folder, Dictionary<string, Recording> ByName)? known;

    private static Dictionary<string, Recording> All
    {
        get
        {
            if (known?.Folder != Assets.Folder)
                known = (Assets.Folder, Read());
            return known!.Value.ByName;
        }
    }

    public static bool Contains(string name) => All.ContainsKey(name);

    /// <summary>The recording of this name. A missing one is logged once and stays silent.</summary>
    public static Recording? Get(string name)
    {
        if (!All.TryGetValue(name, out var found))
            Missing.Report($"There is no sound \"{name}\".");
        return found;
    }

    /// <summary>Opens a file of a recording. One that is missing or broken is logged once and stays silent.</summary>
    public static OggFile? Open(string file)
    {
        try
        {
            return new OggFile(file);
        }
        catch (Exception failure) when (failure is IOException or InvalidDataException or ArgumentException)
        {
            Missing.Report(OggFile.Complaint(file, failure));
            return null;
        }
    }

    private static Dictionary<string, Recording> Read()
    {
        var read = new Dictionary<string, Recording>();
        string[] lines = (Assets.ReadText(Folder + "audio.tsv") ?? "").ReplaceLineEndings("\n").Split('\n');
        foreach (string line in lines.Skip(1).Where(line => !line.StartsWith('#')))
        {
            if (line.Split('\t') is not [var name, var file, _, var volume, var start, var end, var variants])
                continue;
            string[] files = [file, .. variants.Split(';', StringSplitOptions.RemoveEmptyEntries)];
            read[name] = new Recording([.. files.Select(one => Folder + one)],
                float.Parse(volume, CultureInfo.InvariantCulture), Sample(start), Sample(end));
        }

        return read;
    }

    private static long Sample(string cell) => cell == "" ? 0 : long.Parse(cell, CultureInfo.InvariantCulture);
}
