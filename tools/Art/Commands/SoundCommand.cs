using Kelvory.Art.Sound.Noises;
using Kelvory.Art.Sound.Scores;

namespace Kelvory.Art.Commands;

/// <summary>
/// Renders the scores into the sound files that are committed, with the list by which the game finds them.
/// </summary>
public sealed class SoundCommand : ICommand
{
    public string Name => "sound";

    public string Help => "renders all effects and songs into content/audio";

    public bool Run(string folder, string[] arguments)
    {
        string audio = Checkout.Source("audio");
        Sfx.Build(Repertoire.Effects(), audio);
        foreach (var song in Repertoire.Songs())
            song.Build(audio);
        SoundTable.Write(Path.Combine(audio, "audio.tsv"));
        return true;
    }
}
