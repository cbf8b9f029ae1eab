using Kelvory.Game.Areas.EraViews.Plots;
using Kelvory.Game.Areas.EraViews.Plots.Camps;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Maps;
using static Kelvory.Game.BaseMap.MapParam.E_study_pos;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>Builds all that is seen of the base in one era from its layout file.</summary>
public static class EraView
{
    /// <summary>The view of an era, ready for <see cref="FactoryView.Init"/>. Other eras' pictures go.</summary>
    /// <param name="era">One without a map of its own takes the nearest.</param>
    /// <param name="parent">Without one the view becomes a root of the scene.</param>
    public static FactoryView Build(int era, SceneObject? parent = null)
    {
        var layout = EraLayouts.Of(era);
        var view = Build(layout);
        for (int other = EraLayouts.First; other <= EraLayouts.Last; other++)
        {
            foreach (string picture in PagesOf(EraLayouts.Of(other)))
            {
                if (other == layout.Era)
                    Sprites.Hold(picture, view.Life);
                else
                    Sprites.Release(picture);
            }
        }

        if (parent == null)
            Stage.Add(view.Object);
        else
            view.Object.Parent = parent;
        return view;
    }

    /// <summary>The view of any layout, outside the scene.</summary>
    /// <exception cref="InvalidDataException">The layout lacks something that an area needs.</exception>
    public static FactoryView Build(MapLayout layout)
    {
        var root = new SceneObject($"FactoryView{layout.Era}");
        Landscape.Build(layout, root.Mark("landscape"));
        var paths = root.Mark(nameof(FactoryView.PersonMovePath)).With(new WalkerPaths { Paths = layout.Paths() });
        var view = root.With(new FactoryView
        {
            FactoryLevel = layout.Era,
            PersonMovePath = paths.Object,
            出生点 = root.Mark("出生点", EraLayouts.Place(layout.Spawn)),
            离开点 = root.Mark("离开点", EraLayouts.Place(layout.Leave)),
        });
        foreach (var (id, plot) in Plots())
        {
            var plan = Array.Find(layout.Areas, area => area.Id == id)
                ?? throw new InvalidDataException($"there is no area {id}");
            view.areaConfigs[id] = plot.Build(plan, layout.Era, root);
        }

        return view;
    }

    /// <summary>By area id, who builds it.</summary>
    private static Dictionary<int, IPlot> Plots() => new()
    {
        [1] = new RecruitPlot(),
        [10] = new Plot<FactoryView.AreaConfig>(),
        [11] = new OfficePlot<FactoryView.DistributeConfig>(),
        [21] = new PostYard(战士1),
        [22] = new ShootingRange(),
        [23] = new BlockYard(),
        [31] = new ObstacleCourse(),
        [32] = new Palisade(),
        [33] = new RamYard(),
        [41] = new PostYard(战士3),
        [42] = new CartTrack(),
        [43] = new SwingYard(),
        [101] = new BarracksPlot(),
        [91] = new Harbour(),
        [191] = new VeteransPlot(),
        [201] = new LandmarkPlot(),
        [121] = new Tavern(),
        [131] = new Camp<FactoryView.SingleQueueTrainingConfig>(),
        [141] = new Camp<FactoryView.SingleQueueTrainingConfig>(),
        [151] = new Gym(),
        [211] = new Plot<FactoryView.AreaOnlineRewardConfig>(),
    };

    /// <summary>A picture from each texture of one era alone: its ground, and the page of its houses.</summary>
    private static string[] PagesOf(MapLayout layout) => [layout.Ground.Picture, layout.Flats.Keys.First()];
}
