/*
 * Opens over the tower's window and fills one card per fighter on each opening. The cards write
 * the selected id into BattleModel, and the heal button reads it from there, so the two share no
 * direct link.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Tower;

/// <summary>
/// The heroes with the life that the tower has left them, and the button that heals the selected one.
/// </summary>
public sealed class TowerView_heros : UIBase
{
    public Button panel_clickMask = null!;
    public Button useBtn = null!;
    public PB_tower_hero cardPrefab = null!;

    /// <summary>
    /// Made at first use, because cardPrefab is not yet set when the object is constructed.
    /// </summary>
    private CopyList<PB_tower_hero> cards => field ??= new(cardPrefab);

    public void Open()
    {
        Object.Active = true;
        // Sorts ascending, then reverses: powers 10, 30, 20 are shown as 30, 20, 10.
        var strongestFirst =
            GameApp.GetSystem<FightSystem>().FightInstructors.Values.OrderBy(manager => manager.power).Reverse();
        cards.Show(strongestFirst, static (card, manager) => card.FlushInfo(manager));
    }

    protected override void OnCreate()
    {
        panel_clickMask.Clicked += () => Object.Active = false;
        useBtn.Clicked += Heal;
    }

    private static void Heal()
    {
        // An id of -1 means that no hero is selected.
        if (GameApp.GetModel<BattleModel>().tower_select_heroId != -1)
        {
            GameApp.SendCommand(new Command_tower_useItem_recoverInstructor());
            return;
        }

        Log.Info("需要先选择一个");
        UIManager.It.ShowTips(LL("先选择一个经理"));
    }
}
