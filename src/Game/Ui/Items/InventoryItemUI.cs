using Kelvory.Engine.Input;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Lists;
using static Kelvory.Game.Ui.Geometry.RectTransformUtil;

namespace Kelvory.Game.Ui.Items;

/// <summary>
/// The item slot: an icon in the frame of its quality, with tags for count, level and marks. Templates write it as
/// the element Slot.
/// </summary>
public sealed class InventoryItemUI : UIBase, IPointerHandler, LoopGridLayout.IListItem, ISample
{
    private const string PlainFrame = "ty_item_base_grey";
    private const string Unknown = "???";

    [Optional] public Image? qualityBg;
    [Optional] public Image? img;

    /// <summary>The reward that the template's preview shows, such as "(2,100)".</summary>
    public string sample = "";

    public SceneObject? CountContentPrefab { get; set; }

    public SceneObject? LevelContentPrefab { get; set; }

    /// <summary>A mark whose first child is its background and whose last is its icon.</summary>
    public SceneObject TagPrefab { get; set; } = null!;

    /// <summary>Called with the slot and its index. If null, a click goes to the slot's parent.</summary>
    public Action<InventoryItemUI, int>? OnClickFunc { get; set; }

    public Action<InventoryItemUI, int>? UpdateDataFunc { get; set; }

    public bool inited { get; private set; }

    /// <summary>Its index in its list.</summary>
    public int Index { get; set; }

    public List<SceneObject> tags { get; private set; } = [];

    public PointerEventKind Handles => OnClickFunc == null ? PointerEventKind.None : PointerEventKind.Click;

    public void Init(SceneObject datacontent) => inited = true;

    public void UpdateData(int index, object? _target)
    {
        Index = index;
        UpdateDataFunc?.Invoke(this, index);
    }

    public void SetClick(Action<InventoryItemUI, int>? callback) => OnClickFunc = callback;

    public void SetRefreshFunc(Action<InventoryItemUI, int>? callback) => UpdateDataFunc = callback;

    public void SetIcon(Sprite? sprite)
    {
        img?.Sprite = sprite;
        img?.Object.Active = sprite != null;
    }

    /// <summary>Greys the icon or lets a light run over it.</summary>
    public void SetIconMat(Look look) => img?.Look = look;

    /// <summary>Shows this frame, or the plain one.</summary>
    public void SetQuality(Sprite? sprite)
    {
        if (qualityBg == null)
            return;
        qualityBg.Object.Active = true;
        qualityBg.Color = Color.White;
        qualityBg.Sprite = sprite ?? Sprites.Get(PlainFrame);
    }

    /// <summary>Hides the frame and tints it.</summary>
    public void SetQuality(Color color)
    {
        HideQualityImg();
        qualityBg?.Color = color;
    }

    public void HideQualityImg() => qualityBg?.Object.Active = false;

    /// <summary>Puts a copy of the template on the slot, until <see cref="ClearAllTag"/>.</summary>
    public SceneObject SetTag(SceneObject template, Archor anchor, Vector2 offset = default)
    {
        var tag = template.Copy(Object);
        tag.Active = true;
        tags.Add(tag);
        tag.Box?.SetArchor(anchor);
        tag.LocalPosition += offset;
        return tag;
    }

    /// <summary>Puts a mark on the slot: an icon, on a background if one is given.</summary>
    public SceneObject SetTag(Archor anchor, Vector2 size, Sprite? icon, Sprite? background = null)
    {
        var tag = SetTag(TagPrefab, anchor);
        tag.Box!.SetRealSize(size);
        tag.Children[^1].Get<Image>()!.Sprite = icon;
        tag.Children[0].Get<Image>()!.Sprite = background;
        tag.Children[0].Active = background != null;
        return tag;
    }

    public void SetCount(string text, Archor anchor = Archor.Bottom) => SetText(CountContentPrefab, text, anchor);

    public void SetCount(int count, Archor anchor = Archor.Bottom) => SetCount($"x{count}", anchor);

    /// <summary>A random count that is not rolled yet shows as question marks.</summary>
    public void SetCount(ConfigUtil.IntDesc count, Archor anchor = Archor.Bottom) =>
        SetCount($"x{TextOf(count)}", anchor);

    public void SetLevel(int level, Archor anchor = Archor.Top) => SetText(LevelContentPrefab, $"Lv {level}", anchor);

    /// <summary>A random level that is not rolled yet shows as question marks.</summary>
    public void SetLevel(ConfigUtil.IntDesc level, Archor anchor = Archor.Top) =>
        SetText(LevelContentPrefab, $"Lv {TextOf(level)}", anchor);

    public void ClearAllTag() => tags.DestroyList();

    public void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        // A window that is closing takes no taps, and may already have dropped what its slots show.
        if (CanvasGroup.IsInteractable(Object))
            OnClickFunc?.Invoke(this, Index);
    }

    public void ShowSample()
    {
        if (sample.Length > 0)
            ItemListView.DefualtShowInventoryItem(this, RewardSystem.Parse(sample), hideCountEq1: true);
    }

    private static string TextOf(ConfigUtil.IntDesc number) =>
        number.RType == ConfigUtil.IntDesc.Type.Fixed ? $"{number.GetResult()}" : Unknown;

    private void SetText(SceneObject? template, string text, Archor anchor)
    {
        if (template != null)
            SetTag(template, anchor).GetBelow<Label>()!.Text = text;
    }
}
