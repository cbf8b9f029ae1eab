using Kelvory.Engine.Scene;

namespace Kelvory.ContentTool.Show;

/// <summary>A kind of thing that can be shown by its name. Each is listed in <see cref="ShowCommand"/>.</summary>
public interface ISubject
{
    /// <summary>Puts the thing into the scene; false if the name is not one of this kind.</summary>
    /// <param name="screen">The canvas that covers the screen.</param>
    bool TryPut(string name, SceneObject screen);
}
