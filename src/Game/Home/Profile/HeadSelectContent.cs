namespace Kelvory.Game.Home.Profile;

/// <summary>Lets the player choose a portrait. The choice is saved when the window closes.</summary>
public sealed class HeadSelectContent : UIPanelModule, ISample
{
    public HeadUI headPrefab = null!;
    public Image currentHeadIcon = null!;

    private readonly List<HeadUI> items = [];
    private HeadUICtrl.HeadData? currentHead;

    public override void OnOpen() => currentHead = HeadUICtrl.CurrentData();

    public override void RefreshView()
    {
        currentHead ??= HeadUICtrl.CurrentData();
        foreach (var (i, head) in HeadUICtrl.GetAll().Index())
        {
            if (i == items.Count)
            {
                items.Add(headPrefab.Copy(headPrefab.Object.Parent));
                items[i].btn.Clicked += () => Choose(items[i].Head!);
            }

            items[i].Show(head, isSelected: head == currentHead);
        }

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
