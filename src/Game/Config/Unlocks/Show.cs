using Kelvory.Game.Config.Functions;

namespace Kelvory.Game.Config.Unlocks;

/// <summary>Shows an object, if it is still there.</summary>
public sealed class Show(SceneObject go) : FunctionBase
{
    public override void Apply(object? owner)
    {
        if (go.Exists())
            go.Active = true;
    }
}
