using Kelvory.Engine.Animation;
using Kelvory.Engine.Scene;

namespace Kelvory.ContentTool.Show;

/// <summary>A kind of particles, in the middle of the map.</summary>
public sealed class EmitterSubject : ISubject
{
    public bool TryPut(string name, SceneObject screen)
    {
        if (!Emitter.All.ContainsKey(name))
            return false;
        Stage.Add(new SceneObject(name)).Add(new Particles { Emitter = name });
        return true;
    }
}
