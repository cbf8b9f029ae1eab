using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>One chain of packs, with arrows to the other opened chains.</summary>
public sealed class ChainPackageContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, ISample
{
    private const float ScrollSeconds = .3f;

    /// <summary>The chain on show; 0 for none. Its opener sets it right after opening.</summary>
    public int chain_id;

    public Label titleT = null!;
    public Countdown leftTimeT = null!;
    public Label discountT = null!;
    public ScrollView list = null!;
    public ChainPackageItem itemPrefab = null!;
    public Button btnLeft = null!;
    public Button btnRight = null!;

    /// <summary>The picture for chains of statue stones, then the one for all others.</summary>
    public List<Image> bgs = [];

    /// <summary>The chain and the progress that the rows show.</summary>
    private (int Chain, int Taken) drawn;

    public CopyList<ChainPackageItem> items => field ??= new(itemPrefab);

    /// <summary>Opens it on the first chain of a type.</summary>
    public static void Open(ChainPackageCtrl.ChainPackageType type)
    {
        ChainPackageCtrl.Refresh();
        UIManager.It.Open<ChainPackageContent>()?.SetData(ChainPackageCtrl.GetUnlockedId(type));
    }

    public void SetData(int chain_id) => this.chain_id = chain_id;

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public override void OnInit()
    {
        btnLeft.Clicked += () => Turn(ChainPackageCtrl.Left(chain_id));
        btnRight.Clicked += () => Turn(ChainPackageCtrl.Right(chain_id));
    }

    public override void OnOpen()
    {
        drawn = default;
        ChainPackageCtrl.Refresh();
    }

    public override void RefreshView()
    {
        if (chain_id == 0)
            return;
        Draw();
        DrawArrow(btnLeft, ChainPackageCtrl.Left(chain_id));
        DrawArrow(btnRight, ChainPackageCtrl.Right(chain_id));
        var progress = (chain_id, ChainPackageCtrl.AlreadyBuyIndex(chain_id));
        if (drawn != progress)
            ScrollTo((drawn = progress).Taken);
    }

    public void ShowSample()
    {
        chain_id = TableManager.It.table.ChainPackageData[0].ID;
        ChainPackageCtrl.Buy(chain_id);
        Draw();
    }

    protected override void OnUpdate()
    {
        // The day has turned.
        if (drawn.Chain != 0 && ChainPackageCtrl.AlreadyBuyIndex(drawn.Chain) < drawn.Taken)
            RefreshView();
    }

    private static void DrawArrow(Button arrow, int target)
    {
        arrow.Object.Active = target > 0;
        GameApp.GetSystem<RedPointSystem>().Check(arrow, target > 0 && ChainPackageCtrl.CheckRedpoint(target));
    }

    private void Draw()
    {
        var chain = ChainPackageCtrl.Row(chain_id);
        items.Show(chain.PackageList.Index(), (row, pack) => row.SetData(chain_id, pack.Index, pack.Item));
        titleT.Text = LL(chain.TitleKey);
        discountT.ShowWorth(chain.PriceShow);
        leftTimeT.Run(Time.GetSecondsToTomorrow);
        bool isBless = chain.Type == (int)ChainPackageCtrl.ChainPackageType.Bless;
        (bgs[0].Object.Active, bgs[1].Object.Active) = (isBless, !isBless);
    }

    private void Turn(int target)
    {
        chain_id = target;
        RefreshView();
    }

    /// <summary>Brings the pack on offer into view, below the last one that was taken.</summary>
    private void ScrollTo(int taken)
    {
        var content = list.Content!;
        Layouts.RebuildNow(content.Object);
        float pitch = content.Size.Y / ChainPackageCtrl.Row(chain_id).PackageList.Count;
        float end = Math.Max(0, content.Size.Y - list.Viewport.Size.Y);
        list.Stop();
        content.KillTweens();
        content.SlideYTo(Math.Clamp((taken - 1) * pitch, 0, end), ScrollSeconds).OnRealTime();
    }
}
