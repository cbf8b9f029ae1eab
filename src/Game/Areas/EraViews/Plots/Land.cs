using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews.Plots;

/// <summary>An era's layout, and the object below which its areas are built.</summary>
internal sealed record Land(MapLayout Layout, SceneObject Root);
