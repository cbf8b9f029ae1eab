/*
 * Shows the wheel with its three ways to pay, and plays the spin. SetData supplies prizes and
 * weights, RefreshView draws them with the counters of LuckySpinCtrl, and the buttons lead to
 * OnSpin. By the time Turn starts the animation, LuckySpinCtrl.Spin has paid, drawn, granted and
 * saved, so the animation cannot change the result. The flag rotating spans the turn and holds off
 * further spins and redraws.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;
using static Kelvory.Game.Activities.LuckySpin.LuckySpinCtrl;

namespace Kelvory.Game.Activities.LuckySpin;

/// <summary>The lucky wheel. The prize is granted first; the wheel then only turns to it.</summary>
public sealed class LuckySpinContent : UIPanelModule, IBackHandler, ISample
{
    private const float RestSeconds = .3f;
    private const float FlickDegrees = -18;
    private const float FlickSeconds = .12f;

    private static readonly Vector2 TooltipOffset = new(0, 100);

    [Node("frame/rotateTag")] public List<WheelSlot> itemUIs = [];
    public SceneObject rotateTag = null!;
    public SceneObject rotateEffect = null!;
    public SceneObject pointer = null!;
    public FuncButton btnFree = null!;
    public FuncButton btnCost = null!;
    public RewardAdsButton btnAds = null!;
    public Label leftCountT = null!;
    public Label bigRewardTipsT = null!;

    private List<RewardSystem.RewardData> rewards = [];
    private List<int> weights = [];

    public bool rotating { get; private set; }

    public override void OnInit()
    {
        btnFree.AddListener(() => OnSpin(UseByType.Free));
        btnCost.AddListener(() => OnSpin(UseByType.Cost));
        btnAds.Init(RewardAdsButton.E_ad.lucky_spin, LL("免费"), () => OnSpin(UseByType.Ad));
        // The handler reads rewards at the click, so it follows a later SetData. RefreshView hides
        // the slots that have no prize, which keeps i within the list.
        foreach (var (i, slot) in itemUIs.Index())
            slot.btn.Clicked += () => UIManager.It.ShowRewardDataDetail(rewards[i], slot.icon, TooltipOffset);
    }

    /// <summary>Fills the wheel. Prizes that do not fit it leave it empty and without buttons.</summary>
    public void SetData(List<RewardSystem.RewardData> rewards, List<int> weights)
    {
        bool fits = rewards.Count == itemUIs.Count && weights.Count == rewards.Count && weights.Sum() > 0;
        if (!fits)
            Log.Error("配置错误");
        (this.rewards, this.weights) = fits ? (rewards, weights) : ([], []);
    }

    public override void RefreshView()
    {
        // The counters have moved on already, and would give the prize away.
        if (rotating)
            return;
        // Null stands for an empty wheel. It equals none of the three ways to pay, so the
        // comparisons below switch all three buttons off.
        UseByType? offer = rewards.Count > 0 ? Offer : null;
        btnFree.Object.Active = offer == UseByType.Free;
        btnAds.Object.Active = offer == UseByType.Ad;
        btnCost.Object.Active = offer == UseByType.Cost;
        btnCost.SetGray(Tickets <= 0);
        btnCost.SetSubText($"{Tickets}/1", ColorHelper.CurrencyIsEnough(Tickets > 0));
        leftCountT.Text = offer == UseByType.Ad ? $"{LL("剩余")} {can_use_by_ad_count}/{daily_max_use_ad_count}" : "";
        // With the sure spin at number 10 and 7 spins made, the text says 3.
        bigRewardTipsT.Text = offer == null
            ? LL("配置错误")
            : LanguageConfig.Format("转盘累计大奖提示P1", next_sper_reward_need_use_count - total_use_count);
        foreach (var (i, slot) in itemUIs.Index())
        {
            slot.Object.Active = i < rewards.Count;
            if (i < rewards.Count)
                slot.Show(rewards[i], rewardeds.Value.Contains(i), i == sper_reward_index);
        }
    }

    public void OnSpin(UseByType useBy)
    {
        if (rotating)
            return;
        // Null means that nothing was drawn or paid. Only a spin for tickets answers that with a
        // tip.
        if (Spin(rewards, weights, useBy) is var (result_index, real_rewards))
            Turn(result_index, real_rewards).Forget();
        else if (useBy == UseByType.Cost)
            UIManager.It.ShowItemEnoughTips(costID);
    }

    public bool OnBack() => rotating;

    void ISample.ShowSample()
    {
        (rewards, weights) = GetSpinData();
        RefreshView();
    }

    private async Task Turn(int slot, List<RewardSystem.RewardData> granted)
    {
        // Whole turns are taken off, so that the angle does not grow from spin to spin: 1140
        // becomes 60, which looks the same.
        var wheel = new WheelMotion(rotateTag.LocalRotation % 360, slot);
        rotating = rotateEffect.Active = true;
        // A window that the game closes in mid-spin shows the prize at once.
        while (!wheel.HasStopped && !WhileOpen.IsOver)
        {
            UIManager.It.SetGlobalMask(true, owner: this);
            await Wait.Frame(Life);
            wheel.Step((float)Clocks.RealFrameTime);
            // The wheel still has the old angle here, so this must come before the assignment
            // below. A frame ticks once at most: at 1675 degrees a second, a frame of 0.05 s
            // covers 84 degrees, more than one slot of 60.
            if (WheelMotion.SlotAt(wheel.Angle) != WheelMotion.SlotAt(rotateTag.LocalRotation))
                Tick();
            rotateTag.LocalRotation = wheel.Angle;
        }

        await Wait.Seconds(RestSeconds, Clock.Real, Life);
        UIManager.It.SetGlobalMask(false, owner: this);
        // Cleared before the rewards are shown, so that the next RefreshView draws the new
        // counters.
        rotating = rotateEffect.Active = false;
        UIManager.It.ShowRewards(granted, UILayer.front);
    }

    /// <summary>A peg passes the pointer.</summary>
    private void Tick()
    {
        Sounds.Play("ui_wheel_tick");
        // A tick may come before the last flick has swung back; its tween would otherwise pull
        // against the new one.
        pointer.KillTweens();
        pointer.LocalRotation = FlickDegrees;
        pointer.RotateTo(0, FlickSeconds).OnRealTime();
    }
}
