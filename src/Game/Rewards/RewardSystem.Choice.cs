using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Rewards;

// Packs from which the player picks one reward.
public sealed partial class RewardSystem
{
    /// <summary>The player's choice, for the caller to grant; null if the window is closed without one.</summary>
    /// <inheritdoc cref="SelectRewardFunc" path="/param"/>
    public async Task<RewardData?> SelectReward(int itemID, bool preview) =>
        (await SelectRewardFunc(itemID, preview)).data;

    /// <summary>Shows the choices and waits until the player confirms one or closes the window.</summary>
    /// <param name="itemID">An item of the type <see cref="ItemType.PackageSelectOne"/>.</param>
    /// <param name="preview">The choices can be seen but not taken.</param>
    public async Task<RewardSelectResult> SelectRewardFunc(int itemID, bool preview)
    {
        var item = Tables.ItemDataByID[itemID];
        if ((ItemType)item.Type != ItemType.PackageSelectOne)
            return new(RewardSelectResult.RType.None);
        var result = new RewardSelectResult(RewardSelectResult.RType.Cancle);
        var choices = GetFromRewardConfig(item.TypeID, preview);
        var window = UIManager.It.Open<RewardSelectContent>(UILayer.front)!;
        var shown = window.WhileOpen;
        window.SetData(choices, preview, index =>
            result = new(RewardSelectResult.RType.Seccess, window.itemList.itemUIs[index].Object, choices[index]));
        await Wait.Until(() => shown.IsOver);
        return result;
    }

    /// <param name="type">How the choosing ended.</param>
    /// <param name="from">The slot that was chosen.</param>
    /// <param name="data">The reward in it.</param>
    public sealed record RewardSelectResult(
        RewardSelectResult.RType type, SceneObject? from = null, RewardData? data = null)
    {
        public enum RType
        {
            /// <summary>The item offers no choice.</summary>
            None = 0,
            Cancle = 1,
            Seccess = 2,
        }
    }
}
