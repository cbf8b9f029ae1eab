using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>The action button of every window: an icon, a caption, a price below them, and one action.</summary>
public sealed class FuncButton : UIBase
{
    private const float ShareAboveSubContent = .75f;
    private const float PopScale = 1.1f;
    private const float PopSeconds = .1f;

    [Node(".")] public Button button = null!;
    [Node(".")] public Image bgImg = null!;
    public Box mainContent = null!;
    public Image mainIcon = null!;
    public Label mainText = null!;
    public Box subContent = null!;
    public SpendItem spendItem = new();

    // The values of the plain look; 0 until the look first changes.
    [Kept] private float mainFontSize;
    [Kept] private float mainContentHeight;

    private double innerCD;
    private Action? action;

    /// <inheritdoc cref="UIButtonHelper.AddClickAnim"/>
    public static void AddClickAnim(Button button) => UIButtonHelper.AddClickAnim(button);

    /// <summary>
    /// Makes the target pop once. Its other tweens are completed first, so quick repeats never drift.
    /// </summary>
    public static Sequence DoClickAnim(IPlaced target)
    {
        var one = target.Object;
        one.KillTweens(complete: true);
        var rest = one.LocalScale;
        return one.Sequence()
            .Append(one.ScaleTo(rest * PopScale, PopSeconds).Ease(Ease.OutBack))
            .Append(one.ScaleTo(rest, PopSeconds).Ease(Ease.InBack))
            .OnRealTime();
    }

    /// <summary>Makes this the one action of the button. What its template wired to the click stays.</summary>
    public void AddListener(Action? action)
    {
        this.action = action;
        button.Clicked -= OnClick;
        button.Clicked += OnClick;
    }

    /// <summary>Ignores all clicks for this many real seconds.</summary>
    public void SetInnerCD(float seconds) => innerCD = Clocks.RealNow + seconds;

    /// <summary>Null hides the icon.</summary>
    public void SetMainIcon(Sprite? sprite)
    {
        mainIcon.Object.Active = sprite != null;
        if (sprite == null)
            return;
        mainIcon.Sprite = sprite;
        mainIcon.AutoWidthByHeight();
    }

    public void SetMainText(string text) => (mainText.Text, mainText.Object.Active) = (text, true);

    public void SetMainTextColor(Color colour) => mainText.Color = colour;

    public void SetBg(Color colour) => bgImg.Color = colour;

    public void SetBg(Sprite? sprite) => bgImg.Sprite = sprite;

    /// <summary>A grey button can still be clicked, so that it can say what is lacking.</summary>
    public void SetGray(bool gray)
    {
        // The hidden icons too, or one that is shown later would keep the look of an earlier state.
        foreach (var image in Object.AllBelow<Image>())
            image.Look = gray ? Look.Grey : Look.Normal;
    }

    /// <summary>Makes the caption smaller and shows the line below it.</summary>
    public void ShowSubContent() => SwitchSubContent(true);

    public void HideSubContent() => SwitchSubContent(false);

    public void ShowSpendItem(Sprite? sprite, string text) => ShownSpendItem()?.Set(sprite, text);

    public void SetSubIcon(Sprite? sprite) => ShownSpendItem()?.Set(sprite);

    /// <summary>Shows the price; without a colour it keeps the one that it has.</summary>
    public void SetSubText(string text, Color? colour = null) => ShownSpendItem()?.Set(text, colour);

    /// <summary>The same as <see cref="SetSubText"/>: the line follows its text before the frame is drawn.</summary>
    public void SetSubText_andFlushNextFrame(string text, Color colour) => SetSubText(text, colour);

    /// <summary>Changes the price and leaves the look of the button as it is.</summary>
    public void async_SetSubText(string text, Color? colour = null)
    {
        if (spendItem.go == null)
            return;
        spendItem.go.Active = true;
        spendItem.Set(text, colour);
    }

    /// <summary>Puts a copy of the template into the lower line, beside the price.</summary>
    public SceneObject SetCustomSubItem(SceneObject template)
    {
        ShowSubContent();
        return template.Copy(spendItem.go?.Parent ?? subContent.Object);
    }

    protected override void OnCreate()
    {
        // A template that names a price has the lower line switched on.
        if (subContent.Object.Active)
            ShowSubContent();
    }

    protected override void OnStart() => AddClickAnim(button);

    private void OnClick()
    {
        if (innerCD > Clocks.RealNow)
            Log.Info("FuncBtn 内置CD中");
        else
            action?.Invoke();
    }

    private SpendItem? ShownSpendItem()
    {
        if (spendItem.go == null)
            return null;
        ShowSubContent();
        spendItem.go.Active = true;
        return spendItem;
    }

    private void SwitchSubContent(bool show)
    {
        if (mainFontSize == 0)
            (mainFontSize, mainContentHeight) = (mainText.FontSize, mainContent.Size.Y);
        float share = show ? ShareAboveSubContent : 1;
        mainText.FontSize = mainFontSize * share;
        mainIcon.Box.Size *= mainContentHeight * share / mainContent.Size.Y;
        mainContent.SetHeight(mainContentHeight * share);
        subContent.Object.Active = show;
    }

    /// <summary>What the action costs: an icon and a count.</summary>
    [Record]
    public sealed class SpendItem
    {
        [Node(".")] public SceneObject? go;
        public Image icon = null!;
        public Label countT = null!;

        /// <summary>Null hides the icon, and no later sprite shows it again.</summary>
        public void Set(Sprite? sprite)
        {
            icon.Sprite = sprite;
            icon.AutoWidthByHeight();
            if (sprite == null)
                icon.Object.Active = false;
        }

        public void Set(string text, Color? colour = null) =>
            (countT.Text, countT.Color) = (text, colour ?? countT.Color);

        public void Set(Sprite? sprite, string text, Color? colour = null)
        {
            Set(sprite);
            Set(text, colour);
        }
    }
}
