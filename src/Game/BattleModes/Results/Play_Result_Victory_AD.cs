/*
 * Lists the chance rewards of a stage in a plain and a richer set, and lets the player claim one
 * of them. Every route ends in Claim, which passes the choice to Play_Result_Victory_Common and
 * hands over to it; this window grants nothing itself. StageVictory.IsDue decides whether there is
 * anything to show or to claim.
 */
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Lists;
using static Kelvory.Game.BattleModes.Results.Play_Result_Victory_Common;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>
/// After a stage with chance rewards: the choice between the plain ones and richer ones for an advert.
/// </summary>
public sealed class Play_Result_Victory_AD : HandOverWindow, IBackHandler, IGuideTargets, ISample
{
    private const int MostPlainRows = 7;
    private const int MostAdvertRows = 8;

    public Button btnGet = null!;
    public RewardAdsButton ad_getBtn = null!;

    /// <summary>Gives the richer reward without an advert, in the tutorial.</summary>
    public Button guide_btnGet = null!;

    [Node("choice/plain/awards_container/PB_rate_award_list")] private Play_Result_Victory_AD_list plainRow = null!;
    [Node("choice/rich/awards_container_ad/PB_rate_award_list")] private Play_Result_Victory_AD_list richRow = null!;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_战斗_广告收益界面_广告, guide_btnGet)];

    /// <summary>
    /// Created on first read, because plainRow is still null while the object is being constructed.
    /// </summary>
    private CopyList<Play_Result_Victory_AD_list> plainRows => field ??= new(plainRow);

    private CopyList<Play_Result_Victory_AD_list> richRows => field ??= new(richRow);

    public override void OnInit()
    {
        btnGet.Clicked += () => Claim(E_openType.rate);
        guide_btnGet.Clicked += () => Claim(E_openType.rate_ad);
        ad_getBtn.Init(RewardAdsButton.E_ad.battle_addRate, LL("高收益"), ClaimAfterAdvert);
    }

    public override void OnOpen()
    {
        StageVictory.NoteUnclaimed();
        guide_btnGet.Object.Active = GameApp.GetSystem<GuideSystem>()._guideShow;
        // Just one of the two buttons shows, as both lead to the same rate_ad claim.
        ad_getBtn.Object.Active = !guide_btnGet.Object.Active;
        ad_getBtn.titleT.Text = LL("高收益");
        // With nothing due the rows are not filled, and Claim can only close the window.
        if (StageVictory.IsDue)
            Show(Stages.Next!);
    }

    public bool OnBack()
    {
        // Going back counts as choosing the plain rewards, so they aren't lost by leaving.
        Claim(E_openType.rate);
        return true;
    }

    void ISample.ShowSample() => Show(TableManager.It.table.MapStageData.First(stage => stage.Award_rate != ""));

    /// <summary>
    /// Empty entries are dropped before the limit applies: with most = 2, "a||b|c" gives a and b.
    /// </summary>
    private static IEnumerable<string> Entries(string text, int most) =>
        text.Split('|', StringSplitOptions.RemoveEmptyEntries).Take(most);

    private void Show(MapStageData stage)
    {
        plainRows.Show(Entries(stage.Award_rate, MostPlainRows), Fill);
        richRows.Show(Entries(stage.Award_rate_ad, MostAdvertRows), Fill);

        static void Fill(Play_Result_Victory_AD_list row, string entry) => row.SetData(entry);
    }

    private void ClaimAfterAdvert()
    {
        GameApp.SendCommand(new Command_ad_battleAd_show());
        Claim(E_openType.rate_ad);
    }

    // Not locked by the window: an advert that ends after the window has gone is still paid.
    private void Claim(E_openType type)
    {
        if (!StageVictory.IsDue)
        {
            // With nothing to choose, the window must still let the player out.
            if (CanLeave)
                Panel.Close();
            return;
        }

        var victory = UIManager.It.Open<Play_Result_Victory_Common>(UILayer.front);
        victory?.SetData(type);
        // Marks this window as handed over, so its OnClose doesn't send the player to the base
        // while the result is showing.
        HandOverTo(victory);
    }
}
