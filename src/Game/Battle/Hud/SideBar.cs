/*
 * Remembers what it last showed, so callers can pass values every frame and text is built only on
 * a change. MaxLife hands back the last maximum, which battle_info_ui reuses for the player's side
 * during the fight.
 */
namespace Kelvory.Game.Battle.Hud;

/// <summary>One side's half of the HUD: its power, and its life as a bar and in numbers.</summary>
public sealed class SideBar : Component
{
    public Image life_bar = null!;
    public Label blood_txt = null!;
    public Label power_txt = null!;

    /// <summary>
    /// No real power is -1, so a first value of 0 is still written.
    /// </summary>
    private long shownPower = -1;
    private (long Life, long MaxLife) shown = (-1, -1);

    public long MaxLife => shown.MaxLife;

    public static string LifeText(long life, long maxLife) =>
        $"{NumberSuffix.GetDoubleString(life)}/{NumberSuffix.GetDoubleString(maxLife)}";

    public void ShowPower(long power)
    {
        if (power != shownPower)
            (shownPower, power_txt.Text) = (power, NumberSuffix.GetDoubleString(power));
    }

    public void ShowLife(long life, long maxLife)
    {
        if ((life, maxLife) == shown)
            return;
        shown = (life, maxLife);
        blood_txt.Text = LifeText(life, maxLife);
        // Without a maximum the bar is empty, which avoids dividing by 0.
        life_bar.FillAmount = maxLife > 0 ? (float)life / maxLife : 0;
    }
}
