/*
 * Offers the current challenge targets, one row each, and starts a fight against the one pressed.
 * Draw takes the ids from Arena.GetChallengeTargets, and Redraw replaces them before it draws
 * again. The ticket count and the choice between a free redraw and one for an advert are read anew
 * in each Draw.
 */
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>The choice of five rivals to challenge.</summary>
public sealed class ArenaChallegeSelectContent : ArenaWindow, IGuideTargets
{
    public Image challageJuanImg = null!;
    public Label challegeCountT = null!;
    public ButtonGroup btnRefresh = null!;
    public ArenaRivalRow itemPrefab = null!;

    /// <summary>
    /// The button is null while no row is shown, so the guide can ask before the first Draw.
    /// </summary>
    public IEnumerable<GuideTarget> GuideTargets =>
        [new(E_click_action.按钮_竞技场_挑战_弱人, guide_getLastPerson()?.btnFunc.button)];

    private CopyList<ArenaRivalRow> itemUIs => field ??= new(itemPrefab);

    /// <summary>The row of the rival from the lowest ranks.</summary>
    public ArenaRivalRow? guide_getLastPerson() => itemUIs.Shown.LastOrDefault();

    protected override void Draw()
    {
        itemUIs.Show(Arena.GetChallengeTargets(), (row, id) =>
        {
            row.entry.Show(Arena.GetEnemyData(id));
            row.btnFunc.AddListener(() => Challenge(id));
        });
        challageJuanImg.Sprite = ItemRows.Of(ArenaSystem.ChallengeID).Icon();
        challegeCountT.Text = $"{Arena.Tickets}";
        if (Arena.HasFreeRedraw)
            btnRefresh.Show(LL("刷新"), Redraw);
        else
            btnRefresh.ShowAdsButton(RewardAdsButton.E_ad.arena_refresh, LL("刷新"), Redraw);
    }

    private void Redraw()
    {
        Arena.RefreshChallegeTargets();
        Draw();
    }

    private void Challenge(int id)
    {
        // Presses count only while the panel is fully open. Otherwise a second press during the
        // closing could start another challenge.
        if (Panel.State != UIPanel.PanelState.Opened)
            return;
        // Challenge returns null when it succeeds, or else the text key of the reason. After a
        // refusal the window stays open, so the player can pick another rival.
        if (Arena.Challenge(Arena.GetEnemyData(id)) is { } refusal)
            UIManager.It.ShowTips(LL(refusal));
        else
            Panel.Close();
    }
}
