using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Geometry;

namespace Kelvory.Game.Ui.Messages;

/// <summary>The message box. Whoever opens one fills it in the same frame; it is as high as what it holds.</summary>
public sealed class PublishPanel : UIPanel
{
    private const float Margins = 100;

    /// <summary>The body, which also carries the frame's picture.</summary>
    public VerticalGroup VerticalLayout = null!;

    public SceneObject titleContent = null!;
    public Label titleT = null!;
    public SceneObject ContentBg = null!;
    public FuncButton funcBtnPrefab = null!;
    public Label oneLinedescT = null!;
    public Label multiLinedescT = null!;
    public SceneObject itemContent = null!;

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

    public SceneObject AddCustomChild(SceneObject template) => AddTo(itemContent, template);

    /// <summary>Adds an empty rectangle for the caller to fill.</summary>
    public Box AddCustomContent(float height)
    {
        itemContent.Active = true;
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
