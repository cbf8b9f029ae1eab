using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Messages;

/// <summary>
/// The message box. The caller fills it in the same frame; it grows with what it holds, then scrolls.
/// </summary>
public sealed class PublishPanel : UIPanel
{
    private const float Margins = 100;
    private const float MostViewHeight = 1240;

    /// <summary>The body, which also carries the frame's image.</summary>
    public VerticalGroup VerticalLayout = null!;

    public SceneObject titleContent = null!;
    public Label titleT = null!;
    public SceneObject ContentBg = null!;
    public FuncButton funcBtnPrefab = null!;
    public Label oneLinedescT = null!;
    public Label multiLinedescT = null!;
    public SceneObject itemContent = null!;

    [Node("VerticalLayout/view")] private LayoutElement view = null!;
    [Node("VerticalLayout/view/scroll")] private ScrollView scroll = null!;

    public PublishPanel SetTitle(string name)
    {
        titleT.Text = name;
        return this;
    }

    public void HideTitle() => titleContent.Active = false;

    public void HideBG() => VerticalLayout.Object.Get<Image>()!.Enabled = false;

    public void SetContentWidth(float width) => VerticalLayout.Object.Box!.SetWeight(width + Margins);

    public Label AddOneLineDesc(string desc) => AddDesc(oneLinedescT, desc);

    public Label AddMultiLineDesc(string desc) => AddDesc(multiLinedescT, desc);

    /// <summary>Adds a button to the row at the bottom. Closing the box is up to its action.</summary>
    public FuncButton AddFuncBtn(string btnName, Action? func)
    {
        var added = AddTo(funcBtnPrefab.Object.Parent!, funcBtnPrefab.Object).Get<FuncButton>()!;
        added.AddListener(func);
        added.SetMainText(btnName);
        return added;
    }

    public T AddCustomChild<T>(T template)
        where T : Component => AddCustomChild(template.Object).Get<T>()!;

    public SceneObject AddCustomChild(SceneObject template)
    {
        view.Object.Active = true;
        return AddTo(itemContent, template);
    }

    /// <summary>Adds an empty rectangle for the caller to fill.</summary>
    public Box AddCustomContent(float height)
    {
        view.Object.Active = true;
        var box = new SceneObject("content", itemContent).Add<Box>();
        box.Size = new Vector2(100, height);
        return box;
    }

    /// <summary>Shows or hides the close button.</summary>
    public PublishPanel SetExitBtn(bool value)
    {
        ExitBtns.ElementAtOrDefault(0)?.Object.Active = value;
        return this;
    }

    /// <summary>Whether a click beside the box closes it.</summary>
    public PublishPanel SetBgExitBtn(bool value)
    {
        ExitBtns.ElementAtOrDefault(1)?.Interactable = value;
        return this;
    }

    protected override void OnLateUpdate()
    {
        // In this order: the height of a text follows from the width that the body gives it.
        Layouts.Settle(VerticalLayout.Object);
        Layouts.Settle(itemContent);
        float wanted = itemContent.Box!.Size.Y - scroll.Viewport.SizeDelta.Y;
        view.PreferredHeight = Math.Min(wanted, MostViewHeight);
        scroll.Enabled = wanted > MostViewHeight;
    }

    private static SceneObject AddTo(SceneObject parent, SceneObject template)
    {
        var copy = template.Copy(parent);
        copy.Active = parent.Active = true;
        return copy;
    }

    private Label AddDesc(Label template, string desc)
    {
        template.Text = desc;
        return AddCustomChild(template);
    }
}
