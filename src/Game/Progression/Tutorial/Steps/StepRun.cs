using System.Text;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial.Steps;

/// <summary>One showing of a step. Its timers end with it, so that none of them ends a later step.</summary>
internal sealed class StepRun(int index, guide step, Life segment)
{
    private const double SecondsToNotice = 1.2;

    /// <summary>By bytes, because a Chinese or Korean character takes three and about thrice as long to read.</summary>
    private const double ReadingSecondsPerByte = .045;

    private double readAt;

    public int Index => index;

    public guide Step => step;

    /// <summary>Ends with the step.</summary>
    public Life Life { get; } = new();

    /// <summary>Ends with the segment: for a camera ride that goes on into the next step.</summary>
    public Life Segment => segment;

    public void MarkDrawn() => readAt = step.talk == "" ? 0
        : Clocks.RealNow + SecondsToNotice
            + ReadingSecondsPerByte * Encoding.UTF8.GetByteCount(LanguageConfig.Get(step.talk));

    public async Task EndAfter(double seconds)
    {
        await Wait.Seconds(seconds, life: Life);
        await EndWhenRead();
    }

    /// <summary>Ends the step without a click, but not before its text can have been read.</summary>
    public async Task EndWhenRead()
    {
        await Wait.Until(() => Clocks.RealNow >= readAt, Life);
        GameApp.SendCommand(new Command_guide_click_end());
    }
}
