using Kelvory.Engine.Content;
using Kelvory.Engine.Scene;

namespace Kelvory.ContentTool.Show;

/// <summary>A template by its address, or by the name of its root.</summary>
public sealed class TemplateSubject : ISubject
{
    public bool TryPut(string name, SceneObject screen)
    {
        if ((Templates.Exists(name) ? name : Templates.Named(name)) is not { } address)
            return false;
        Studio.Put(address, screen);
        return true;
    }
}
