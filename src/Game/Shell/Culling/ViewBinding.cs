namespace Kelvory.Game.Shell.Culling;

/// <summary>
/// A marker on the map for an object that is expensive to run; it runs the object only near the camera.
/// </summary>
public sealed class ViewBinding : Component
{
    private const string DefaultView = "DefaultView";

    /// <summary>A template to copy when it is first seen, or an object of the scene to take as it is.</summary>
    [Optional] public SceneObject? ViewPrefab;

    /// <summary>Once shown, it stays.</summary>
    public bool untilShow;

    public SceneObject? ViewInstance { get; private set; }

    public bool IsShowing { get; private set; }

    public void OnShow()
    {
        if (IsShowing)
            return;
        IsShowing = true;
        if (!ViewInstance.Exists())
            Show(ViewPrefab ?? Templates.Load(DefaultView));
        ViewInstance!.Active = true;
        ViewInstance.Get<IModelView>()?.OnShow();
    }

    public void OnHide()
    {
        if (untilShow || !IsShowing)
            return;
        IsShowing = false;
        if (!ViewInstance.Exists())
            return;
        ViewInstance.Get<IModelView>()?.OnHide();
        ViewInstance.Active = false;
    }

    /// <summary>Makes the view of a template, or adopts an object that is in the scene already.</summary>
    public void Show(SceneObject? template)
    {
        if (template == null)
            return;
        ViewInstance = template.IsInScene ? template : template.Copy();
        (ViewInstance.Parent, ViewInstance.LocalPosition, ViewInstance.LocalRotation) = (Object, Vector2.Zero, 0);
        ViewInstance.Active = true;
    }

    protected override void OnStart() => ViewManager.It.Register(this);

    protected override void OnDestroy()
    {
        untilShow = false;
        OnHide();
    }
}
