using Kelvory.Game.Core.Resources;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Ui.Status;

/// <summary>
/// The counters at the top of the screen, one for each key. They are made on first use and only ever hidden.
/// </summary>
public sealed class StatusBar : UIBase
{
    /// <summary>The one key whose count is never abridged.</summary>
    private const string JewelKey = "Jewel";

    public SceneObject content = null!;
    public SceneObject itemPrefab = null!;

    private readonly Dictionary<string, ItemUI> itemUIs = [];
    private IReadOnlyCollection<string>? wanted;

    static StatusBar() => Loop.Restarted += static () => It = null!;

    public static StatusBar It { get; private set; } = null!;

    public ItemUI? GetItemUI(string key) => itemUIs.GetValueOrDefault(key);

    /// <summary>Shows a text. The icon is used only if the counter is new.</summary>
    public ItemUI Show(string key, string endStr, Sprite? icon)
    {
        var item = GetItemUI(key) ?? Create(key, icon);
        item.ShowText(endStr);
        return item;
    }

    /// <summary>Counts to a number with all its digits. The icon is used only if the counter is new.</summary>
    public ItemUI Show(string key, int count, Sprite? icon, float anim_time)
    {
        var item = GetItemUI(key);
        float seconds = item == null ? 0 : anim_time;
        item ??= Create(key, icon);
        item.ShowCount(count, seconds, abridged: false);
        return item;
    }

    /// <summary>Counts to a large number. A new counter goes to the head of the row.</summary>
    public ItemUI Show(string key, double count, Sprite? icon, float anim_time)
    {
        var item = GetItemUI(key);
        float seconds = item == null ? 0 : anim_time;
        if (item == null)
            (item = Create(key, icon)).go.MoveToBack();
        else if (icon != null)
            item.SetIcon(icon);
        item.ShowCount(count, seconds, abridged: key != JewelKey);
        return item;
    }

    /// <summary>Shows the counters with these keys and hides all others.</summary>
    public void LimitShow(IReadOnlyCollection<string> keys)
    {
        wanted = keys;
        foreach (var (key, item) in itemUIs)
            item.go.Active = IsWanted(key);
    }

    /// <summary>Whether the last limit named this key; true while there has been none.</summary>
    public bool IsWanted(string key) => wanted?.Contains(key) != false;

    protected override void OnCreate()
    {
        It = this;
        EventManager.instance.AddListener<Event_StatusBarLimitShow>(e => LimitShow(e.keys), Life);
        EventManager.instance.AddListener<Event_StatusBarShow>(e => Show(e.key, e.endStr, e.icon), Life);
        EventManager.instance.AddListener<Event_HideStatusBarAddButton>(HideAddButtons, Life);
    }

    protected override void OnLateUpdate()
    {
        foreach (var item in itemUIs.Values)
            item.NoteWhatIsSeen();
    }

    private void HideAddButtons(Event_HideStatusBarAddButton e)
    {
        foreach (var item in itemUIs.Values)
            item.btnAdd?.Object.Active = !e.isHide;
    }

    private ItemUI Create(string key, Sprite? icon)
    {
        var item = itemUIs[key] = new ItemUI(itemPrefab, content);
        item.SetIcon(icon);
        return item;
    }

    /// <summary>One counter: an icon, an animated number, and a button to get more.</summary>
    public sealed class ItemUI
    {
        private double lastSeen;

        public ItemUI(SceneObject template, SceneObject parent)
        {
            go = template.Copy(parent);
            go.Active = true;
            bg = go.Get<Image>()!;
            icon = SceneObjectHelper.Get<Image>(go, "icon")!;
            countT = SceneObjectHelper.Get<Label>(go, "countT")!;
            number = countT.Object.GetOrAdd<RunningNumber>();
        }

        public SceneObject go { get; }

        public Image bg { get; }

        public Image icon { get; }

        public Label countT { get; }

        public RunningNumber number { get; }

        /// <summary>Null until it has an action.</summary>
        public Button? btnAdd { get; private set; }

        public void SetIcon(Sprite? sprite)
        {
            (icon.Sprite, icon.Enabled) = (sprite, sprite != null);
            icon.AutoWidthByHeight();
        }

        /// <inheritdoc cref="RunningNumber.RunTo"/>
        public void ShowCount(double number, float seconds, bool abridged = true) =>
            this.number.RunTo(number, seconds, abridged);

        public void ShowText(string text) => number.ShowText(text);

        /// <summary>Subtracts the part of a gain that this counter has not shown yet.</summary>
        public void HoldBack(double gain) => number.Lower(gain, floor: lastSeen);

        /// <summary>Shows the add button, if there is one, and gives it one more action.</summary>
        public void AddClick(Action act)
        {
            btnAdd ??= go.GetBelow<Button>();
            btnAdd?.Object.Active = true;
            btnAdd?.Clicked += act;
        }

        internal void NoteWhatIsSeen()
        {
            if (go.IsActiveInTree)
                lastSeen = number.Shown;
        }
    }
}
