using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Areas.Scenery;

/// <summary>A decoration with one object for each era. The last one serves all later eras too.</summary>
public sealed class AgeView : Component
{
    public List<SceneObject> ages = [];

    public void Init() => UpdateFunc();

    public void UpdateFunc()
    {
        int shown = Math.Max(0, Math.Min(SaveMgr.It.mainFactory.EvolutionLv.Value, ages.Count) - 1);
        for (int i = 0; i < ages.Count; i++)
            ages[i].Active = i == shown;
    }
}
