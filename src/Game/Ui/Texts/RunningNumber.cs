namespace Kelvory.Game.Ui.Texts;

/// <summary>
/// Makes the label on its object count to a new number, on real time. It needs no tween and makes a text only when the
/// digits change, since the coins run all day long.
/// </summary>
public sealed class RunningNumber : Component
{
    private double from;
    private double to;
    private double start;
    private float seconds;
    private bool isAbridged;

    public RunningNumber() => Enabled = false;

    /// <summary>The number that the label shows now.</summary>
    public double Shown { get; private set; }

    private Label Label => field ??= Object.Get<Label>()!;

    /// <summary>Counts from the last number given to this one. A label that is hidden shows it at once.</summary>
    /// <param name="number">The target value.</param>
    /// <param name="seconds">The duration; 0 shows it immediately.</param>
    /// <param name="abridged">True: as 1.23K. False: all digits of the whole number.</param>
    public void RunTo(double number, float seconds, bool abridged = true)
    {
        (from, to, isAbridged) = (to, number, abridged);
        (start, this.seconds) = (Clocks.RealNow, seconds);
        Enabled = seconds > 0 && from != to && double.IsFinite(to - from) && Object.IsActiveInTree;
        Write(Enabled ? from : to);
    }

    /// <summary>Stops counting and shows a text; the next count starts at 0 unless that is a plain number.</summary>
    public void ShowText(string text)
    {
        Enabled = false;
        Shown = to = long.TryParse(text, out long number) ? number : 0;
        Label.Text = text;
    }

    /// <summary>Immediately shows the last number given minus this amount, but no less than the floor.</summary>
    public void Lower(double amount, double floor) => RunTo(Math.Min(to, Math.Max(floor, to - amount)), 0, isAbridged);

    /// <summary>Cancels a count that was started in this frame.</summary>
    public void TakeBackNewRun()
    {
        if (Enabled && start == Clocks.RealNow)
            RunTo(from, 0, isAbridged);
    }

    protected override void OnUpdate()
    {
        double left = 1 - (Clocks.RealNow - start) / seconds;
        if (left > 0)
            Write(double.Lerp(to, from, left * left));
        else
            Enabled = false;
    }

    protected override void OnDisable() => Write(to);

    private void Write(double number)
    {
        Shown = number;
        var text = StringUtility.Builder();
        if (isAbridged)
            NumberSuffix.GetDoubleString(number, text);
        else
            text.Append(long.CreateSaturating(Math.Round(number)));
        if (!text.Equals(Label.Text.AsSpan()))
            Label.Text = text.ToString();
    }
}
