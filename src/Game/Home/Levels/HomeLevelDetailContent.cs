using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Vip;

namespace Kelvory.Game.Home.Levels;

/// <summary>The card of the home level: the player, what the base does, and what the next levels bring.</summary>
public sealed class HomeLevelDetailContent : UIPanelModule, ISample
{
    private const string VipGreen = "#339033";

    public PlayerData playerData = new();
    public Label starTxt = null!;
    public Label efficiencyTxt = null!;

    /// <summary>For how long the base earns while the player is away.</summary>
    public Label incomeTxt = null!;

    /// <summary>The battle power.</summary>
    public Label bvTxt = null!;
    public UnlockInfoClass unlockInfoClass = null!;
    public GotoInfoClass gotoInfoClass = new();
    public LevelRewardContent rewardPreviewContent = null!;

    public override void OnInit()
    {
        gotoInfoClass.Init(this);
        playerData.Init();
    }

    public override void RefreshView()
    {
        int level = SaveMgr.It.mainFactory.FactoryLevel.Value;
        var unlocks = TableManager.It.table.FactoryLevelUnlockUIData;
        starTxt.Text = $"{level}";
        efficiencyTxt.Text = $"{RecruitUtil.ComingSpeed(level):0.#}{LL("人/min")}";
        incomeTxt.Text = OfflineCap();
        bvTxt.Text = NumberSuffix.GetDoubleString(GameApp.GetSystem<FightSystem>().GetAllOnlinePower());
        unlockInfoClass.Refresh(unlocks.Find(row => row.Level > level) ?? unlocks.LastOrDefault());
        playerData.Refresh();
        rewardPreviewContent.Refresh(level);
        gotoInfoClass.Refresh();
    }

    void ISample.ShowSample() => RefreshView();

    private static string OfflineCap()
    {
        int vip = GameApp.GetSystem<VIPSystem>().GetOfflineAppendTime();
        string cap = Time.TimeStringWithIcon(Const.GetIntFromParamater("离线收益时间上限") + vip);
        return vip > 0 ? $"{cap}\n({ColorHelper.SetColor("VIP+" + Time.SToString(vip, 1), VipGreen)})" : cap;
    }
}
