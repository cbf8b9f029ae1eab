/*
 * Fills the customer's part of the order view: portrait, name, quality and story. Show sets it all
 * for the given order and lets either the story or the battle countdown be seen, not both.
 * RefreshTimer is then called from the owner's update to keep the countdown current.
 */
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

public sealed partial class IndentDetailContent
{
    /// <summary>Who asks, and what for. From the expedition on, its state replaces the story.</summary>
    [Record]
    public sealed class BaseDescContent
    {
        public Image icon = null!;
        public Label titleT = null!;
        public Label diffT = null!;
        public Label descT = null!;
        public SceneObject battleTimerContent = null!;
        public Label battleTimerT = null!;

        private readonly Shown<long> shownSeconds = new();

        public void Show(Indent order)
        {
            icon.Sprite = IndentContentHeadUI.Portrait(order);
            titleT.Text = LL(order.indentNameKey);
            descT.Text = LL(CurrentState() == IndentState.Finished ? "订单已完成" : order.indentDescKey);
            diffT.Text = LL($"{order.diff}");
            battleTimerContent.Active = CurrentState() == IndentState.Battling;
            descT.Object.Active = !battleTimerContent.Active;
        }

        public void RefreshTimer()
        {
            // The visibility set by Show stands in for the state, and the text is rebuilt only
            // when the second differs.
            if (battleTimerContent.Active && shownSeconds.Changes(SecondsLeft))
                battleTimerT.Text = Time.TimeStringWithIcon(SecondsLeft);
        }
    }
}
