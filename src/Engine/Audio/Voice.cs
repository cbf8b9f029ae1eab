/*
 * Mixes an already decoded buffer of left and right sample pairs into successive blocks, moving on
 * by what each block took.
 */
namespace Kelvory.Engine.Audio;

/// <summary>An effect that is playing, with its level on each side.</summary>
internal sealed class Voice(float[] stereo, float left, float right)
{
    private int position;

    public bool IsOver => position >= stereo.Length;

    public void AddTo(Span<float> mix, float volume)
    {
        // Near the end only the remaining samples are added.
        int count = Math.Min(mix.Length, stereo.Length - position);
        for (int i = 0; i < count; i += 2)
        {
            mix[i] += stereo[position + i] * left * volume;
            mix[i + 1] += stereo[position + i + 1] * right * volume;
        }

        position += count;
    }
}
