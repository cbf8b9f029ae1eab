/*
 * Holds the choice in currentHead while the window is open: OnOpen reads it from the save, Choose
 * replaces it and redraws, and OnClose stores it through HeadUICtrl.Select. Locked portraits are
 * listed too, but a tap on one only shows a tip.
 */
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Home.Profile;

/// <summary>Lets the player choose a portrait. The choice is saved when the window closes.</summary>
public sealed class HeadSelectContent : UIPanelModule, ISample
{
    public HeadUI headPrefab = null!;
    public Image currentHeadIcon = null!;

    private HeadUICtrl.HeadData? currentHead;

    private CopyList<HeadUI> items => field ??= new(headPrefab);

    public override void OnOpen() => currentHead = HeadUICtrl.CurrentData();

    public override void RefreshView()
    {
        // ShowSample gets here without OnOpen, so there may be no choice yet.
        currentHead ??= HeadUICtrl.CurrentData();
        items.Show(HeadUICtrl.GetAll(), (item, head) =>
        {
            // HeadData is a record, so this compares name and hero id, not the reference.
            item.Show(head, isSelected: head == currentHead);
            item.btn.SetListener(() => Choose(head));
        });
        currentHeadIcon.Sprite = HeadUICtrl.GetSprite(currentHead.IconName);
    }

    public override void OnClose()
    {
        if (currentHead != null)
            HeadUICtrl.Select(currentHead.IconName);
    }

    void ISample.ShowSample() => RefreshView();

    private void Choose(HeadUICtrl.HeadData head)
    {
        if (!head.IsUnlock())
        {
            UIManager.It.ShowTips(LL(head.LockedTipsKey));
            return;
        }

        currentHead = head;
        RefreshView();
    }
}
