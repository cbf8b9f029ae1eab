/*
 * Shows which rewards a chest can give and their chances, split into one section each for
 * qualities 5, 4 and 3. SetData stores the chest's item; RefreshView follows it through its TypeID
 * to the reward table, expands the reward infos into single chances, sorts them and groups them by
 * item quality.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The heroes and chips that a chest can hold, with their chances, by quality.</summary>
public sealed class ShopChestDetailContent : UIPanelModule, ISample
{
    /// <summary>The chest's item.</summary>
    public int chestItemID = 302;

    public ChestItemRadioContent qualtiy5Content = null!;
    public ChestItemRadioContent qualtiy4Content = null!;
    public ChestItemRadioContent qualtiy3Content = null!;
    public Label titleT = null!;
    public ScrollView list = null!;

    /// <summary>Puts the cards of heroes before chips.</summary>
    public static int SortFunc(RewardSystem.RewardRadio a, RewardSystem.RewardRadio b) =>
        InstructorItems.IsCard(ChestItemRadioContent.RewardOf(b).ID)
            .CompareTo(InstructorItems.IsCard(ChestItemRadioContent.RewardOf(a).ID));

    /// <summary>
    /// Only stores the ID; the view changes at the next RefreshView.
    /// </summary>
    public void SetData(int chestItemID) => this.chestItemID = chestItemID;

    public override void OnOpen() => list.Content!.AnchoredPosition = Vector2.Zero;

    public override void RefreshView()
    {
        var chest = ItemRows.Of(chestItemID);
        // Sorting comes before grouping because a lookup keeps the order of its source. Each
        // section thus has cards first, then falling item IDs within cards and within the rest.
        var byQuality = TableManager.It.table.RewardDataByID[chest.TypeID].RewardInfoIDs
            .SelectMany(GameApp.GetSystem<RewardSystem>().GetRewardInfoRadios)
            .Order(Comparer<RewardSystem.RewardRadio>.Create(SortFunc))
            .ThenByDescending(chance => ChestItemRadioContent.RewardOf(chance).ID)
            .ToLookup(chance => ItemRows.Of(ChestItemRadioContent.RewardOf(chance).ID).Quality);
        // A lookup returns an empty sequence for a missing quality, so a section without rewards
        // gets an empty list.
        qualtiy5Content.Show([.. byQuality[5]]);
        qualtiy4Content.Show([.. byQuality[4]]);
        qualtiy3Content.Show([.. byQuality[3]]);
        titleT.Text = LL(chest.NameKey);
    }

    public void ShowSample() => RefreshView();
}
