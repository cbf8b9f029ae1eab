using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Managers;
using Kelvory.Game.Platform.Adverts;
using Kelvory.Game.Progression.Story;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards.Offline;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Modules;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Journey.Hands;

/// <summary>How the player leaves a window: by taking what it offers, by its exit button, or with Escape.</summary>
internal static class Exits
{
    /// <summary>Time to read a window that goes on by itself.</summary>
    private const double ReadingSeconds = .5;

    private const double ComicSeconds = 2;

    /// <summary>Takes one step out. The window may need more.</summary>
    public static void Leave(UIPanel window, Hand hand)
    {
        switch (window.handlers.Find(IsLogic))
        {
            case OfflinePanel offline:
                hand.Click(offline.getBtn);
                break;
            case task_double_award award:
                hand.Click(award.double_award_getBtn);
                break;
            case Play_Result_Victory_AD victory:
                hand.Click(victory.btnGet);
                break;
            case RewardSelectContent choice:
                Choose(choice, hand);
                break;
            case TownCrier:
                hand.Time.Until(() => window.State != UIPanel.PanelState.Opened, "the advert does not end");
                break;
            case StoryBookView comic:
                hand.Time.Idle(ComicSeconds);
                if (comic.btn_allClick.IsRunning)
                    hand.Click(Screen.Size / 2);
                break;
            case BattleView battle:
                Fighting.Fight(battle, hand);
                break;
            default:
                Close(window, hand);
                break;
        }

        hand.Time.TryUntil(() => Screens.Front != window, ReadingSeconds);
    }

    private static bool IsLogic(UIPanelModule module) => module is not (Panel_QuickAnim or Panel_TweenAnim);

    private static void Close(UIPanel window, Hand hand)
    {
        hand.Time.Frame();
        if (Screens.Front != window)
            return;
        var exit = Array.Find(window.ExitBtns, button => button is { IsRunning: true, IsUsable: true }
            && Screens.Hits(Screens.PositionOf(button.Object), button.Object));
        if (exit != null)
            hand.Click(Screens.PositionOf(exit.Object));
        else
            hand.Press(Key.Escape);
    }

    /// <summary>Picks a hero who is still missing, or else the first reward. A mere preview is closed.</summary>
    private static void Choose(RewardSelectContent choice, Hand hand)
    {
        var slots = choice.itemList.itemUIs.Where(slot => slot.Object.Active).ToList();
        int missing = choice.Rewards.ToList().FindLastIndex(reward =>
            ItemRows.Of(reward.ID) is var item && (InstructorItems.IsCard(item.ID) || InstructorItems.IsChip(item.ID))
            && !InstructorUtil.IsOwned(item.TypeID));
        hand.Click(slots[Math.Max(0, missing)].Object.GetBelow<Toggle>()!);
        hand.Click(choice.btnFunc);
        if (Screens.Front == choice.Panel)
            Close(choice.Panel, hand);
    }
}
