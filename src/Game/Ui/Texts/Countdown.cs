namespace Kelvory.Game.Ui.Texts;

/// <summary>Shows a remaining time in a label. It writes only when the second changes.</summary>
public sealed class Countdown : Component
{
    [Node(".")] public Label label = null!;

    /// <summary>How many units of time are written at the most.</summary>
    public int units = 2;

    /// <summary>Shows a small clock in place of the caption.</summary>
    public bool isShort;

    /// <summary>The key of the words before the time.</summary>
    [Names(NamesAttribute.Kind.TextKey)] public string caption = "结束时间";

    private Func<long>? secondsLeft;
    private Action? ended;
    private long shown;

    /// <summary>Drops the seconds of a time above an hour, whose text in two units need not be written again.</summary>
    public static long InTwoUnits(long seconds) => seconds < 3600 ? seconds : seconds - seconds % 60;

    /// <summary>Starts counting, in place of an earlier count.</summary>
    /// <param name="secondsLeft">Called in every frame while the label shows.</param>
    /// <param name="ended">Runs when the time reaches 0, or jumps up because a new period has begun.</param>
    public void Run(Func<long> secondsLeft, Action? ended = null)
    {
        (this.secondsLeft, this.ended) = (secondsLeft, ended);
        Write(secondsLeft());
    }

    protected override void OnUpdate()
    {
        if (secondsLeft?.Invoke() is not { } left || left == shown)
            return;
        bool hasEnded = (left <= 0 && shown > 0) || left > shown;
        Write(left);
        if (hasEnded)
            ended?.Invoke();
    }

    private void Write(long left)
    {
        shown = left;
        label.Text = isShort ? Time.TimeStringWithIcon(left) : $"{UIBase.LL(caption)} {Time.TimeString(left, units)}";
    }
}
