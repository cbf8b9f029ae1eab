using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>The next button of a victory window with its countdown, and the toggle that switches that on.</summary>
public sealed class AutoNextCountdown : Component
{
    private const int Seconds = 5;

    public Button btnNext = null!;
    public Label btn_next_txt = null!;
    public Toggle autoNext_Toggle = null!;

    private Action? startNext;
    private Life? countdown;

    private static BattleModel Battle => GameApp.GetModel<BattleModel>();

    /// <summary>Shows the button. The first offer of a run with the toggle unlocked switches the toggle on.</summary>
    /// <param name="next">Starts the next battle; null if there is none, which hides button and toggle.</param>
    /// <param name="feature">What unlocks the toggle.</param>
    /// <param name="mayCount">False keeps the countdown off, because the player has something to look at.</param>
    public void Offer(Action? next, E_unlock feature, bool mayCount = true)
    {
        bool hasToggle = next != null && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);
        startNext = next;
        btnNext.Object.Active = next != null;
        autoNext_Toggle.Object.Active = hasToggle;
        bool isOn = hasToggle && mayCount && (Battle.autoNext || !Battle.autoNextOpen);
        Battle.autoNextOpen |= isOn;
        Switch(isOn);
    }

    /// <summary>Switches the automatic next battle on or off. Switching it on starts the countdown anew.</summary>
    public void Switch(bool isOn)
    {
        Cancel();
        Battle.autoNext = isOn;
        autoNext_Toggle.SetQuietly(isOn);
        if (isOn)
            Count(countdown = new Life()).Forget();
    }

    /// <summary>Stops the countdown and keeps the player's choice.</summary>
    public void Cancel()
    {
        if (countdown != null)
            Log.Info("倒计时已取消");
        countdown?.End();
        countdown = null;
        btn_next_txt.Text = LanguageConfig.Get("下一关");
    }

    protected override void OnCreate()
    {
        btnNext.Clicked += StartNext;
        autoNext_Toggle.Changed += Switch;
    }

    protected override void OnDestroy() => countdown?.End();

    private async Task Count(Life life)
    {
        for (int left = Seconds; left > 0; left--)
        {
            btn_next_txt.Text = $"{LanguageConfig.Get("下一关")}{LanguageConfig.Connect()}({left})";
            await Wait.Seconds(1, life: life);
        }

        countdown = null;
        StartNext();
    }

    private void StartNext()
    {
        Cancel();
        UIManager.It.ForceCloseItemDetail();
        startNext?.Invoke();
    }
}
