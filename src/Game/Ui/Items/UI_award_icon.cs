using Kelvory.Engine.Animation;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Items;

/// <summary>
/// A slot from the pool that shows one reward: plain, locked, ready to claim or received. A tap shows its tooltip.
/// <see cref="AwardUtility"/> hands them out.
/// </summary>
public sealed class UI_award_icon : Component, IPooled, ISample
{
    private const float TileSize = 112;
    private const float CountHeight = 40;

    /// <summary>The whole tile, so that a layout makes room for its scale.</summary>
    [Node(".")] public Box need_scale_items = null!;

    [Node("qualityBg")] public Image Bg = null!;
    [Node("img")] public Image ItemIcon = null!;
    [Node(".")] public Button btnSelf = null!;
    public Label num_tmp = null!;
    public Image lock_img = null!;
    public Image get_img = null!;
    [Optional] public SceneObject? canAwardEffect;

    /// <summary>Whether it shines as ready to claim, from the next <see cref="FlushCanGetEffect"/> on.</summary>
    public bool CanGetEffect;

    /// <summary>The reward that the template's preview shows.</summary>
    public string award = "";

    [Node(".")] private InventoryItemUI slot = null!;

    private Action? clickHandle;

    public RewardSystem.RewardData? data { get; private set; }

    public float scaleNum { get; private set; } = 1;

    public void SetData(RewardSystem.RewardData data, float scaleNum = 1)
    {
        this.data = data;
        Resize(scaleNum);
        FlushNum($"x{data.CountToString()}");

        var item = ItemRows.Of(data.ID);
        bool isCard = data.ID is >= 981 and <= 1200;
        var tint = Bg.Color;
        slot.SetIcon(isCard ? null : item.Icon());
        slot.SetQuality(isCard ? item.Icon() : SpriteHelper.GetItemQualityBG(item.Quality));
        (Bg.Color, Bg.KeepAspect) = (tint, isCard);
    }

    /// <summary>From now on a tap runs this and all earlier handlers, instead of showing the tooltip.</summary>
    public void SetClickHandle(Action action) => clickHandle += action;

    public void ShowItemInfo()
    {
        if ((get_img.Object.Active ? data?.AsTaken() : data) is { } shown)
            UIManager.It.ShowRewardDataDetail(shown, this, new Vector2(0, Bg.Box.Size.Y / 2));
    }

    public void FlushCanGetEffect()
    {
        canAwardEffect?.Active = CanGetEffect;
        if (CanGetEffect)
            canAwardEffect?.GetBelow<Particles>()?.Restart();
    }

    public void FlushNum(long count) => FlushNum($"x{NumberSuffix.GetDoubleString(count)}");

    public void FlushNum(string text) => num_tmp.Text = text;

    /// <summary>Leaves the icon without its frame.</summary>
    public void SetBGAlpha() => Bg.Color = Color.White with { A = 0 };

    public SceneObject GetLockImg() => lock_img.Object;

    public SceneObject GetBeGetImg() => get_img.Object;

    /// <inheritdoc cref="RewardSystem.RewardData.AsTaken"/>
    public void SetTaken(bool isTaken)
    {
        get_img.Object.Active = isTaken;
        num_tmp.Object.Active = !isTaken || data is not { IsMinutes: true };
    }

    /// <summary>Grants what it shows.</summary>
    public void GetAwardByAwardData()
    {
        if (data != null)
            GameApp.GetSystem<RewardSystem>().AddReward(data);
    }

    public void OnSpawned()
    {
        ShowPlain();
        clickHandle = null;
        Resize(1);
        Object.LocalScale = Vector2.One;
        Bg.Color = Color.White;
    }

    public void OnDespawned()
    {
        ShowPlain();
        SetTaken(false);
    }

    public void ShowSample()
    {
        if (award.Length == 0)
            return;
        SetData(RewardSystem.Parse(award), need_scale_items.Size.X / TileSize);
        FlushCanGetEffect();
    }

    protected override void OnCreate() => btnSelf.Clicked += () => (clickHandle ?? ShowItemInfo)();

    private void ShowPlain()
    {
        ItemIcon.Object.Active = true;
        lock_img.Object.Active = CanGetEffect = false;
        FlushCanGetEffect();
    }

    private void Resize(float scale)
    {
        scaleNum = scale;
        need_scale_items.SetRealSize(new Vector2(TileSize * scale));
        num_tmp.Box.SetHeight((int)(CountHeight * scale));
        num_tmp.FontSize = Math.Clamp((int)(30 * scale) + 4, 32, 40);
    }
}
