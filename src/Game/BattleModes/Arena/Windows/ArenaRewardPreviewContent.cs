/*
 * Shows a list of reward bands for the chosen league group and the chosen kind of reward, with the
 * player's own rank below. The toggles hold the whole choice: Draw reads togDaily and showGroup
 * from them, and OnTab draws and slides the rows in when one is turned on. OnOpen selects the tab
 * of the player's own group, and the countdown follows the kind of reward.
 */
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>Shows what each rank is paid, daily or at the end of the league, in each league group.</summary>
public sealed class ArenaRewardPreviewContent : ArenaWindow
{
    private const int FirstGroup = 2;
    private const float SlideWay = 800;
    private const float SlideSeconds = .15f;
    private const float SecondsBetweenRows = .1f;

    public Toggle togDaily = null!;
    public Toggle togFinal = null!;
    public List<Toggle> groupTogs = [];
    public Label sortT = null!;
    public Label leftTimeT = null!;
    public Label tipsT = null!;
    public ArenaRewardRow itemPrefab = null!;
    public ArenaRewardRow myItem = null!;

    /// <summary>
    /// The tabs stand in the order of the groups, so the third tab, at index 2, gives group 4.
    /// </summary>
    private int showGroup => groupTogs.FindIndex(toggle => toggle.IsOn) + FirstGroup;

    private CopyList<ArenaRewardRow> itemUIs => field ??= new(itemPrefab);

    public override void OnInit()
    {
        foreach (var toggle in (Toggle[])[togDaily, togFinal, .. groupTogs])
            toggle.Changed += OnTab;
    }

    public override void OnOpen()
    {
        base.OnOpen();
        // A league group without a tab leaves the selection as it was.
        groupTogs.ElementAtOrDefault(League.group - FirstGroup)?.SetQuietly(true);

        // The first group is offered only to a player who is still in it.
        groupTogs[0].Object.Active = League.group == FirstGroup;
    }

    protected override void DrawTime() =>
        leftTimeT.Text = EndsIn(togDaily.IsOn ? Time.GetSecondsToTomorrow() : League.SecondsLeft);

    protected override void Draw()
    {
        bool isDaily = togDaily.IsOn;
        var bands = RankRewards.GetRewardCfgs(showGroup);
        // Each row also gets the one after it, because a band ends just before the next begins:
        // bands that start at 4 and 11 make the first one 4-10.
        itemUIs.Show(bands.Index(),
            (row, band) => row.Show(band.Item, bands.ElementAtOrDefault(band.Index + 1), isDaily));
        // Looks up the player's rank in the chosen group, which need not be his own, so he sees
        // what the same rank would earn there.
        myItem.Show(RankRewards.GetRewardCfg(Arena.MySort(), showGroup), null, isDaily);
        sortT.Text = LanguageConfig.Format("竞技场名次", Arena.MySort() + 1);
        tipsT.Text = LL(isDaily ? "竞技场奖励预览面板提示2" : "竞技场奖励预览面板提示3");
        DrawTime();
    }

    private void OnTab(bool isOn)
    {
        // A change of tab can report both the toggle turned off and the one turned on. Only the
        // latter draws, so the rows are filled and moved once.
        if (!isOn)
            return;
        Draw();
        Anim();
    }

    /// <summary>Slides the rows in from the left, one after the other.</summary>
    private void Anim()
    {
        foreach (var (index, row) in itemUIs.Shown.Index())
        {
            // Stops a slide still running from an earlier tab, which would otherwise move the row
            // along with the new one.
            row.slide.KillTweens();
            row.slide.AnchoredPosition = new Vector2(-SlideWay, 0);
            // Each row starts .1 seconds after the one above: the fourth, at index 3, waits .3
            // seconds and arrives after .45.
            row.slide.SlideXTo(0, SlideSeconds).Delay(index * SecondsBetweenRows).OnRealTime();
        }
    }
}
