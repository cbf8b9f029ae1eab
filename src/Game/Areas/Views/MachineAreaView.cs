namespace Kelvory.Game.Areas.Views;

/// <summary>Names the looks of an area that is laid out in a template: locked, and open in each era.</summary>
public sealed class MachineAreaView : Component
{
    [Optional] public SceneObject? locked;
    [Optional] public List<SceneObject> ages = [];
}
