using Kelvory.Game.Config;

namespace Kelvory.Game.Home.Popups;

/// <summary>
/// Shows the old income with what it gains or loses, counts to the new one and fades. It gives way to a
/// full-screen window, such as a battle, and rises above a framed one.
/// </summary>
public sealed class IncomeChangePop : UIBase, ISample
{
    /// <summary>How far it rises to clear the title of the tallest window.</summary>
    private const float Rise = 104;

    public Label incomeT = null!;

    private Vector2? place;

    /// <summary>The old figure, followed by the difference if that is more than a coin.</summary>
    public static string Text(double current, double last)
    {
        double change = current - last;
        return ColorHelper.SetColor(PerMinute(last), "#ffd200") + change switch
        {
            > 1 => Small(ColorHelper.SetColor("+" + PerMinute(change), "#b0ff3e")) + "<sprite name=up>",
            < -1 => Small(ColorHelper.SetColor(PerMinute(change), ColorHelper.text_red)) + "<sprite name=down>",
            _ => "",
        };
    }

    /// <summary>Restarts the animation, even in the middle of an earlier one.</summary>
    public void Show(double current, double last)
    {
        this.KillTweens();
        Object.Active = true;
        Object.MoveToFront();
        (CG.Alpha, incomeT.Object.LocalScale, incomeT.Text) = (1, Vector2.One, Text(current, last));
        this.Sequence()
            .Interval(.7f)
            .Append(Tweens.Number(last, current, .3f, shown => incomeT.Text = Text(current, shown)))
            .Append(incomeT.ScaleTo(1.3f, .1f))
            .Append(incomeT.ScaleTo(1, .25f))
            .Interval(.15f)
            .Append(CG.FadeTo(0, 1))
            .OnComplete(() => Object.Active = false);
    }

    void ISample.ShowSample() => incomeT.Text = Text(1_384_000, 1_250_000);

    protected override void OnLateUpdate()
    {
        Object.Active = !UIPanelStack.It.HasFullScreenWindow;
        place ??= RT.AnchoredPosition;
        bool isOverFrame = UIPanelStack.It.Top()?.Object.Find("frame") != null;
        RT.AnchoredPosition = place.Value + new Vector2(0, isOverFrame ? Rise : 0);
    }

    private static string Small(string text) => $"<size=80%>{text}</size>";

    private static string PerMinute(double coins) => NumberSuffix.GetDoubleString(coins) + LanguageConfig.Get("每分钟");
}
