using Kelvory.Engine.Audio;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Properties;
using Kelvory.Game.Ui.Status;

namespace Kelvory.Game.Home.Levels;

/// <summary>Celebrates a new home level: its number, the guests that it draws, and what it has paid.</summary>
public sealed class HomeLevelUpgradeContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, ISample
{
    private const int SampleLevel = 10;

    private static readonly Vector2 TooltipOffset = new(0, 100);

    public Label starTxt = null!;
    public PropertyItemContent propertyItemContent = null!;
    public ItemListView itemList = null!;

    private readonly List<RewardSystem.RewardData> rewards = [];

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    /// <summary>Shows what a level has paid, beside that of an earlier one which the player has not seen off.</summary>
    public void AddRewards(IEnumerable<RewardSystem.RewardData> granted)
    {
        RewardSystem.Combine(rewards, granted);
        RefreshView();
    }

    public override void OnInit() =>
        itemList.AppendItemClickFunc += (slot, i) => UIManager.It.ShowRewardDataDetail(rewards[i], slot, TooltipOffset);

    public override void OnOpen() => Sounds.Play("ui_get_star");

    public override void RefreshView()
    {
        EventManager.instance.Raise(new Event_StatusBarLimitShow([]));
        Draw(SaveMgr.It.mainFactory.FactoryLevel.Value);
    }

    public override void OnClose()
    {
        GameApp.GetSystem<RewardSystem>().FlyGranted(rewards, itemList.itemUIs);
        rewards.Clear();
    }

    void ISample.ShowSample()
    {
        rewards.AddRange(RewardSystem.ParseArray(TableManager.It.table.FactoryLevelRewardByLevel[SampleLevel].Rewards));
        Draw(SampleLevel);
    }

    private static string Guests(int level) => $"{RecruitUtil.ComingSpeed(level):0.#}";

    private void Draw(int level)
    {
        starTxt.Text = $"{level}";
        itemList.Show(rewards);
        itemList.Object.Active = rewards.Count > 0;

        var (before, after) = (Guests(level - 1), Guests(level));
        propertyItemContent.Clear();
        propertyItemContent.Show(
            LL("来客效率"), (before == after ? "" : $"{before} <sprite name=arrow_yellow> ") + after + LL("人/min"),
            SpriteHelper.GetSprite("main_icn_people"));
    }
}
