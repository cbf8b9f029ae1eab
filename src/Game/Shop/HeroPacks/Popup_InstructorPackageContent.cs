/*
 * Sells the hero packs that InstructorPackageCtrl reports as still running, one on show at a time.
 * A click on a head stores its index and redraws. RefreshView turns that index into a pack, takes
 * shopID from the pack's row, and only then lets the base class draw the goods and the buy button.
 */
using Kelvory.Game.Shop.Offers;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.HeroPacks;

/// <summary>The popup of the hero packs, with a head for each. It closes when the pack on show runs out.</summary>
public sealed class Popup_InstructorPackageContent : PopupPackageContent, ISample
{
    public Label nameT = null!;
    public Label descT = null!;
    public Countdown timerT = null!;
    public Image previewImg = null!;
    public List<HeadUI> allHeads = [];

    private int currentIndex;

    public override void OnInit()
    {
        foreach (var (index, head) in allHeads.Index())
        {
            head.tog.Changed += _ =>
            {
                currentIndex = index;
                RefreshView();
            };
        }
    }

    public override void OnOpen() => currentIndex = 0;

    public override void RefreshView()
    {
        var showPackages = InstructorPackageCtrl.GetShowPackages();
        // Without this return the index below would become -1, as Math.Min(0, -1) gives.
        if (showPackages.Count == 0)
            return;
        // The list shrinks when a pack runs out or is bought without a follower: with two packs
        // left, an index of 2 becomes 1.
        currentIndex = Math.Min(currentIndex, showPackages.Count - 1);
        foreach (var (index, head) in allHeads.Index())
        {
            head.root.Active = index < showPackages.Count;
            // The handler from OnInit calls RefreshView, so a change that raised Changed here
            // would come back into this method.
            head.tog.SetQuietly(index == currentIndex);
            if (head.root.Active)
                head.headImg.Sprite = Sprites.Get(InstructorPackageCtrl.Row(showPackages[index].packageID).HeadIcon);
        }

        var pack = showPackages[currentIndex];
        var currentCfg = InstructorPackageCtrl.Row(pack.packageID);
        (nameT.Text, descT.Text, shopID) = (LL(currentCfg.NameKey), LL(currentCfg.DescKey), currentCfg.ShopID);
        previewImg.Sprite = Sprites.Get(currentCfg.PreviewIcon);
        timerT.Run(() => InstructorPackageCtrl.SecondsLeft(pack), Panel.Close);
        Log.Info($"当前英雄礼包ID{shopID}");
        // Comes last because the base class looks up its goods by the shopID set above.
        base.RefreshView();
    }

    public void ShowSample()
    {
        foreach (int pack in (int[])[3, 6, 11])
            InstructorPackageCtrl.Unlock(pack);
        RefreshView();
    }

    [Record]
    public sealed class HeadUI
    {
        [Node(".")] public SceneObject root = null!;
        [Node(".")] public Toggle tog = null!;
        public Image headImg = null!;
    }
}
