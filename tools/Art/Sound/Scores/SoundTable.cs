using System.Globalization;

namespace Kelvory.Art.Sound.Scores;

/// <summary>The list by which the game finds its sounds.</summary>
public static class SoundTable
{
    /// <summary>Songs lie under the effects, so that a click is heard without being loud.</summary>
    private const double MusicVolume = .55;

    public static void Write(string file)
    {
        var lines = new List<string>
        {
            "name\tfile\tkind\tvolume\tloop start\tloop end\tvariants",
            "# Loop points are samples at 48000 a second: play from 0, at the end go back to the start.",
            "# Variants are further files of the same sound; take another one each time.",
        };
        foreach (var effect in Repertoire.Effects())
        {
            var others = string.Join(';', effect.Files.Skip(1));
            lines.Add($"{effect.Name}\t{effect.Files.First()}\t{effect.Kind.Name}\t1\t\t\t{others}");
        }

        foreach (var song in Repertoire.Songs())
        {
            var volume = MusicVolume.ToString(CultureInfo.InvariantCulture);
            lines.Add($"{song.Name}\t{song.File}\tmusic\t{volume}\t{song.LoopStart}\t{song.LoopEnd}\t");
        }

        File.WriteAllLines(file, lines);
    }
}
