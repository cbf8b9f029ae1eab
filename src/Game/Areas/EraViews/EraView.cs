using Kelvory.Game.Areas.EraViews.Plots;
using Kelvory.Game.Areas.EraViews.Plots.Camps;
using Kelvory.Game.Areas.EraViews.Props;
using Kelvory.Maps;
using static Kelvory.Game.BaseMap.MapParam.E_study_pos;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>Builds all that is seen of the base in one era from its layout file.</summary>
public static class EraView
{
    /// <summary>The view of an era, ready for <see cref="FactoryView.Init"/>. The other eras' pictures are let go.</summary>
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
        var map = new Land(layout, root);
        return root.With(new FactoryView
        {
            FactoryLevel = layout.Era,
            PersonMovePath = paths.Object,
            出生点 = root.Mark("出生点", EraLayouts.Place(layout.Spawn)),
            离开点 = root.Mark("离开点", EraLayouts.Place(layout.Leave)),
            招募处 = new RecruitPlot().Build(map, "招募处"),
            预分配点 = new Plot<FactoryView.AreaConfig>().Build(map, "预分配点"),
            分配处 = new OfficePlot<FactoryView.DistributeConfig>().Build(map, "分配处"),
            战士训练1 = new PostYard(战士1).Build(map, "战士训练1"),
            射手训练1 = new ShootingRange().Build(map, "射手训练1"),
            盾兵训练1 = new BlockYard().Build(map, "盾兵训练1"),
            战士训练2 = new ObstacleCourse().Build(map, "战士训练2"),
            射手训练2 = new Palisade().Build(map, "射手训练2"),
            盾兵训练2 = new RamYard().Build(map, "盾兵训练2"),
            战士训练3 = new PostYard(战士3).Build(map, "战士训练3"),
            射手训练3 = new CartTrack().Build(map, "射手训练3"),
            盾兵训练3 = new SwingYard().Build(map, "盾兵训练3"),
            图书馆 = new Camp<FactoryView.SingleQueueTrainingConfig>().Build(map, "图书馆"),
            教室 = new Camp<FactoryView.SingleQueueTrainingConfig>().Build(map, "教室"),
            健身房 = new Gym().Build(map, "健身房"),
            酒馆 = new Tavern().Build(map, "酒馆"),
            兵营 = new BarracksPlot().Build(map, "兵营"),
            远征 = new Harbour().Build(map, "远征"),
            退伍处 = new VeteransPlot().Build(map, "退伍处"),
            时代地标 = new LandmarkPlot().Build(map, "时代地标"),
            在线奖励 = new Plot<FactoryView.AreaOnlineRewardConfig>().Build(map, "在线奖励"),
        });
    }

    /// <summary>A picture from each texture that belongs to one era alone: its ground, and the page of its houses.</summary>
    private static string[] PagesOf(MapLayout layout) => [layout.Ground.Picture, layout.Flats.Keys.First()];
}
