namespace Kelvory.Engine.Audio;

/// <summary>One line of the list of sounds: an effect with its variants, or a song with its loop.</summary>
/// <param name="Files">Addresses of its variants; a song has one.</param>
/// <param name="Volume">Its level among the other recordings.</param>
/// <param name="LoopStart">The sample to which a song goes back.</param>
/// <param name="LoopEnd">The sample at which it does so; 0 for the end of the file.</param>
internal sealed record Recording(string[] Files, float Volume, long LoopStart, long LoopEnd);
