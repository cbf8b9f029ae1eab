using Kelvory.Engine.Animation;
using Kelvory.Engine.Audio;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Landmarks.Panels;

/// <summary>The landmark with its present and its next step, and a row for each line of soldiers.</summary>
public sealed class LandmarkContent
    : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, BtnUtility.ITargets, ISample
{
    private const float BarSeconds = .15f;
    private const float GrowSeconds = .4f;
    private const float GrowGap = .1f;

    private static readonly Vector2 TooltipOffset = new(0, 30);

    public Image preview = null!;
    public Slider stepSli = null!;
    public StepUI lastStepUI = new();
    public StepUI nextStepUI = new();
    [Node("frame/stepSli/totalT")] public Label scoreT = null!;
    public Button btnAll = null!;
    public Label NeedAgeTipsGo = null!;
    public List<LandmarkUpgradeItemUI> upgradeUis = [];
    public Particles purchaseEffect = null!;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_升级科技, upgradeUis[0].btnUpgrade.button),
        new(E_click_action.按钮_时代地标关闭, Panel.ExitBtns[0]),
    ];

    public IEnumerable<(BtnUtility.E_btn Type, IPlaced? Button)> Targets =>
    [
        (BtnUtility.E_btn.时代地标_zs按钮, upgradeUis[0].btnUpgrade),
        (BtnUtility.E_btn.时代地标_ss按钮, upgradeUis[1].btnUpgrade),
        (BtnUtility.E_btn.时代地标_ds按钮, upgradeUis[2].btnUpgrade),
    ];

    private static LandmarkSystem system => GameApp.GetSystem<LandmarkSystem>();

    /// <summary>The way from the present step to the next; the whole of it at the last step.</summary>
    private static float StepShare =>
        system.GetScore() is var (last, next, current) && next < int.MaxValue
            ? (float)(current - last) / Math.Max(1, next - last)
            : 1;

    /// <summary>Opens this window, or the offer to found the landmark while it does not stand yet.</summary>
    public static void OpenOrFound()
    {
        if (SaveMgr.It.mainFactory.RankOf(ProductLine.MachineAreaID.时代地标) > 0)
            UIManager.It.OpenWhenFree<LandmarkContent>();
        else
            UIManager.It.OpenWhenFree<AreaLandmarkUnlockContent>();
    }

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public override void OnInit()
    {
        foreach (var row in upgradeUis)
            row.btnUpgrade.AddListener(() => Buy(row));
        btnAll.Clicked += static () => UIManager.It.Open<LandmarkPreviewContent>();
        lastStepUI.btn.Clicked += () => ShowEffectDetail(lastStepUI.icon, system.GetCurrentStep());
        nextStepUI.btn.Clicked += () => ShowEffectDetail(nextStepUI.icon, system.GetCurrentStep() + 1);
        // The preloading that follows would otherwise load the picture of an era that is over.
        Panel.OnOpenAct += () => preview.Sprite = system.GetPreviewSprite();
    }

    public override void OnOpen() => Anim();

    public override void RefreshView()
    {
        Draw();
        ShowCounters(Const.MineKey);
    }

    /// <summary>Says in a tooltip what a step's effect is. A step that only changes the look has none.</summary>
    public void ShowEffectDetail(IPlaced from, int step)
    {
        if (system.GetStepCfg(step) is not { } row || StepReward.Of(row) is not { HasEffect: true } reward)
            return;
        var ui = UIManager.It;
        ui.ShowCustomItemPreview(ui.Res.GetPrefab<LandmarkEffectDetailContent>()!, from, TooltipOffset).Show(reward);
    }

    void ISample.ShowSample() => Draw();

    private static void Grow(IPlaced part, float delay)
    {
        part.KillTweens();
        part.Object.LocalScale = Vector2.Zero;
        part.ScaleTo(1, GrowSeconds).Delay(delay).Ease(Ease.OutBack).OnRealTime();
    }

    private void Anim()
    {
        for (int i = 0; i < upgradeUis.Count; i++)
            Grow(upgradeUis[i], i * GrowGap);
        Grow(lastStepUI.btn, 0);
        Grow(nextStepUI.btn, 2 * GrowGap);
    }

    private void Draw()
    {
        int step = system.GetCurrentStep();
        var (reached, next) = (system.GetStepCfg(step), system.GetStepCfg(step + 1));
        lastStepUI.Show(reached);
        nextStepUI.Show(next);
        nextStepUI.modelChangeShow.Active = reached != null && next != null && reached.Model != next.Model;
        scoreT.Text = $"{LL("地标_总等级")} {system.GetTotalLevel()}";
        stepSli.Value = StepShare;
        upgradeUis.ForEach(static row => row.RefreshView());
        NeedAgeTipsGo.Text = LL(system.IsEnoughAge() ? "地标_说明" : next == null ? "地标_完工" : "需要新的时代");
        NeedAgeTipsGo.Color = system.IsEnoughAge() || next == null ? ColorHelper.text_context : ColorHelper.text_red;
        preview.Sprite = system.GetPreviewSprite();
    }

    private void Buy(LandmarkUpgradeItemUI row)
    {
        int step = system.GetCurrentStep();
        var result = system.Upgrade(row.st);
        bool isBought = result == LandmarkSystem.UpgradeReward.Seccess;
        Sounds.Play(isBought ? "ui_card_upgrade" : "ui_popup_common_click_failed");
        if (isBought)
            OnUpgrade(stepChanged: system.GetCurrentStep() != step).Forget();
        else if (result == LandmarkSystem.UpgradeReward.NeedAge)
            UIManager.It.ShowTips(NeedAgeTipsGo.Text);
        else if (result == LandmarkSystem.UpgradeReward.Max)
            UIManager.It.ShowTips(LL("地标_先升别的"));
    }

    private async Task OnUpgrade(bool stepChanged)
    {
        upgradeUis.ForEach(static row => row.RefreshView());
        stepSli.KillTweens();
        _ = Tweens.Number(stepSli.Value, stepChanged ? 1 : StepShare, BarSeconds, share => stepSli.Value = share)
            .For(stepSli).OnRealTime();
        await Wait.Seconds(BarSeconds, Clock.Real, WhileOpen);
        stepSli.KillTweens();
        if (stepChanged)
            UIManager.It.Open<Popup_LandmarkStepChange>(UILayer.front)?.SetData(system.GetCurrentStep());
        else
            purchaseEffect.Play();
        RefreshView();
    }
}
