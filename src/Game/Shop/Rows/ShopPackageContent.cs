/*
 * Lines up one page for each pack shown and slides a box sideways to bring the current one into
 * view. Show and Remove change the list, MoveTo changes the index, and all of them end in
 * RefreshView, which updates the shelf, the arrows and the current page only. Init is to be called
 * once, since each call subscribes the arrows again.
 */
namespace Kelvory.Game.Shop.Rows;

/// <summary>The shelf of packs: one page for each pack on offer. It is hidden while there is none.</summary>
public sealed class ShopPackageContent : UIBase
{
    private const float PageGap = 60;
    private const float TurnSeconds = .25f;

    public Button btnLast = null!;
    public Button btnNext = null!;
    public Box itemContent = null!;

    /// <summary>The width of a page.</summary>
    public float screenWidth = 750;

    /// <summary>The rows on offer, in the order in which they came.</summary>
    public List<ShopPackageItem> items { get; } = [];

    public int currentIndex { get; private set; }

    public void Init()
    {
        btnLast.Clicked += () => MoveTo(currentIndex - 1);
        btnNext.Clicked += () => MoveTo(currentIndex + 1);
    }

    public override void RefreshView()
    {
        Object.Active = items.Count > 0;
        btnLast.Object.Active = currentIndex > 0;
        btnNext.Object.Active = currentIndex < items.Count - 1;
        items.ElementAtOrDefault(currentIndex)?.RefreshView();
    }

    public void Show(ShopPackageItem item)
    {
        if (items.Contains(item))
            return;
        items.Add(item);
        item.Object.Active = true;
        item.Object.MoveToFront();
        RefreshView();
    }

    public void Hide(ShopPackageItem item) => Remove(item.ID);

    public void Remove(int packageID)
    {
        int index = items.FindIndex(item => item.ID == packageID);
        if (index < 0)
            return;
        items[index].Object.Active = false;
        items.RemoveAt(index);
        // Removing a page at or before the current one lowers the index: on page 2, removing page
        // 0 gives 1, so the same pack stays in view.
        MoveTo(currentIndex >= index ? currentIndex - 1 : currentIndex);
    }

    public void MoveTo(int index)
    {
        // The inner Max keeps the upper bound at 0 for an empty list, because Math.Clamp throws
        // when the maximum is below the minimum.
        currentIndex = Math.Clamp(index, 0, Math.Max(0, items.Count - 1));
        itemContent.KillTweens();
        // At a width of 750, index 2 slides to -(750 + 60) * 2 = -1620.
        itemContent.SlideXTo(-(screenWidth + PageGap) * currentIndex, TurnSeconds).OnRealTime();
        RefreshView();
    }
}
