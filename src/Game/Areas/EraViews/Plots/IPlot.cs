using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>Builds the scene objects of one area, once.</summary>
internal interface IPlot
{
    /// <exception cref="InvalidDataException">The plan lacks something that this kind of area needs.</exception>
    FactoryView.AreaConfig Build(MapArea plan, int era, SceneObject parent);
}
