namespace Kelvory.Game.Shell.Culling;

/// <summary>A view that wants to know when its <see cref="ViewBinding"/> comes into sight and leaves it.</summary>
public interface IModelView : IPlaced
{
    void OnShow();

    void OnHide();
}
