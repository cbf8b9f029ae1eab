using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>The road to the next era: what it brings, what it asks for, and the button that enters it.</summary>
public sealed class EvolutionLevelContentNew : UIPanelModule, IGuideTargets, IBackHandler, ISample
{
    private const float FullHeight = 1290;
    private const float HeightWithoutRequirements = 970;

    [Node("frame")] public Box viewBgTran = null!;
    public EvolutionInfoClass evolutionInfoClass = new();
    public ConsumeInfoClass consumeInfoClass = new();
    public SoldierItemsInfoClass soldierItemsInfoClass = new();
    public ChangesInfoClass changesInfoClass = new();
    public ItemListView rewardContent = null!;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_开始时代变迁, consumeInfoClass.changesBtn.button),
        new(E_click_action.按钮_确认时代变迁, changesInfoClass.sureBtn),
        new(E_click_action.按钮_关闭时代变迁, Panel.ExitBtns[0]),
    ];

    private static EvolutionData evolutionCfg => TableManager.It.table.EvolutionDataByID[EraProgress.Era];

    private static EvolutionData? nextEvolutionCfg => EraProgress.Next;

    public override void OnInit()
    {
        evolutionInfoClass.contentBtn.Clicked += soldierItemsInfoClass.OnOpenRefresh;
        consumeInfoClass.changesBtn.AddListener(AskToChange);
        soldierItemsInfoClass.siInfoGo.Clicked += HideBoxes;
        changesInfoClass.cancelBtn.Clicked += HideBoxes;
        changesInfoClass.sureBtn.Clicked += Change;
    }

    public override void OnOpen() => HideBoxes();

    public override void RefreshView()
    {
        bool hasNext = EraProgress.HasNextEra;
        viewBgTran.Size = viewBgTran.Size with { Y = hasNext ? FullHeight : HeightWithoutRequirements };
        evolutionInfoClass.Refresh(evolutionCfg, nextEvolutionCfg);
        consumeInfoClass.Refresh(hasNext ? nextEvolutionCfg : null);
        var rewards = RewardSystem.ParseArray(nextEvolutionCfg?.Reward);
        rewardContent.Object.Parent!.Active = rewards.Count > 0;
        rewardContent.ShowWithDetails(rewards);
    }

    public bool OnBack()
    {
        bool isCovered = changesInfoClass.infoGo.Active || soldierItemsInfoClass.siInfoGo.Object.Active;
        HideBoxes();
        return isCovered;
    }

    void ISample.ShowSample() => RefreshView();

    private void HideBoxes() => changesInfoClass.infoGo.Active = soldierItemsInfoClass.siInfoGo.Object.Active = false;

    private void AskToChange()
    {
        if (nextEvolutionCfg is not { } next)
            return;
        if (ConsumeInfoClass.Missing(next) is { } missing)
            UIManager.It.ShowTips(missing);
        else
            changesInfoClass.OnOpenRefresh(evolutionCfg, next);
    }

    private void Change()
    {
        HideBoxes();
        Panel.Close();
        GameControl.It.UpgradeEvolutionLv();
    }
}
