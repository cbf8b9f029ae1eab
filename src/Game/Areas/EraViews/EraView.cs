using Kelvory.Game.Areas.EraViews.Plots;
using Kelvory.Game.Areas.EraViews.Plots.Camps;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Maps;
using static Kelvory.Game.BaseMap.MapParam.E_study_pos;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>Builds all visuals of the base in one era from its layout file.</summary>
public static class EraView
{
    /// <summary>
    /// The view of an era, ready for <see cref="FactoryView.Init"/>. Other eras' textures are released.
    /// </summary>
    /// <param name="era">An era without a map of its own uses the nearest era's.</param>
    /// <param name="parent">If null, the view becomes a root of the scene.</param>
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
        return root.With(new FactoryView
        {
            FactoryLevel = layout.Era,
            PersonMovePath = paths.Object,
            出生点 = root.Mark("出生点", EraLayouts.Place(layout.Spawn)),
            离开点 = root.Mark("离开点", EraLayouts.Place(layout.Leave)),
            招募处 = Area(1, new RecruitPlot()),
            预分配点 = Area(10, new Plot<FactoryView.AreaConfig>()),
            分配处 = Area(11, new OfficePlot<FactoryView.DistributeConfig>()),
            战士训练1 = Area(21, new PostYard(战士1)),
            射手训练1 = Area(22, new ShootingRange()),
            盾兵训练1 = Area(23, new BlockYard()),
            战士训练2 = Area(31, new ObstacleCourse()),
            射手训练2 = Area(32, new Palisade()),
            盾兵训练2 = Area(33, new RamYard()),
            战士训练3 = Area(41, new PostYard(战士3)),
            射手训练3 = Area(42, new CartTrack()),
            盾兵训练3 = Area(43, new SwingYard()),
            兵营 = Area(101, new BarracksPlot()),
            远征 = Area(91, new Harbour()),
            退伍处 = Area(191, new VeteransPlot()),
            时代地标 = Area(201, new LandmarkPlot()),
            酒馆 = Area(121, new Tavern()),
            图书馆 = Area(131, new Camp<FactoryView.SingleQueueTrainingConfig>()),
            教室 = Area(141, new Camp<FactoryView.SingleQueueTrainingConfig>()),
            健身房 = Area(151, new Gym()),
            在线奖励 = Area(211, new Plot<FactoryView.AreaOnlineRewardConfig>()),
        });

        T Area<T>(int id, Plot<T> plot)
            where T : FactoryView.AreaConfig, new()
        {
            var plan = Array.Find(layout.Areas, area => area.Id == id)
                ?? throw new InvalidDataException($"there is no area {id}");
            return plot.Build(plan, layout.Era, root);
        }
    }

    /// <summary>
    /// One sprite from each texture that only this era uses: its ground, and the atlas page of its houses.
    /// </summary>
    private static string[] PagesOf(MapLayout layout) => [layout.Ground.Picture, layout.Flats.Keys.First()];
}
