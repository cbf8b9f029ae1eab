using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas;

/// <summary>
/// The scene objects of one era, as the areas need them: a configuration for each area, and a few positions.
/// </summary>
public sealed partial class FactoryView : Component
{
    public int FactoryLevel { get; set; } = 1;

    /// <summary>Holds the paths of the walkers.</summary>
    public SceneObject? PersonMovePath { get; set; }

    /// <summary>Where people appear.</summary>
    public SceneObject? 出生点 { get; set; }

    /// <summary>Where people leave the map.</summary>
    public SceneObject? 离开点 { get; set; }

    // Recruitment office, the fork behind it, and distribution.
    public RecruitConfig? 招募处 { get; set; }
    public AreaConfig? 预分配点 { get; set; }
    public DistributeConfig? 分配处 { get; set; }

    // The camps of tiers 1 to 3: warriors, shooters, shield bearers.
    public SingleQueueTrainingConfig? 战士训练1 { get; set; }
    public SingleQueueTrainingConfig? 射手训练1 { get; set; }
    public SingleQueueTrainingConfig? 盾兵训练1 { get; set; }
    public WarriarTrainingConfig2? 战士训练2 { get; set; }
    public ShooterTrainingConfig2? 射手训练2 { get; set; }
    public KnightTrainingConfig2? 盾兵训练2 { get; set; }
    public SingleQueueTrainingConfig? 战士训练3 { get; set; }
    public ShooterTrainingConfig3? 射手训练3 { get; set; }
    public SingleQueueTrainingConfig? 盾兵训练3 { get; set; }

    // Barracks, order centre, veterans' office, landmark and tavern.
    public BarrackConfig? 兵营 { get; set; }
    public IndentConfig? 远征 { get; set; }
    public AreaVeteranConfig? 退伍处 { get; set; }
    public AreaLandmarkConfig? 时代地标 { get; set; }
    public AreaHubConfig? 酒馆 { get; set; }

    // Tier 4: library, classroom and gym.
    public SingleQueueTrainingConfig? 图书馆 { get; set; }
    public SingleQueueTrainingConfig? 教室 { get; set; }
    public SingleQueueTrainingConfig? 健身房 { get; set; }

    // The stand of the gifts for time played.
    public AreaOnlineRewardConfig? 在线奖励 { get; set; }

    /// <summary>The configurations by area id, from <see cref="Init"/> on.</summary>
    public Dictionary<int, AreaConfig> areaConfigs { get; } = [];

    /// <summary>
    /// Hides all objects that the areas show according to their rank. Runs before the base gets the view.
    /// </summary>
    public void Init()
    {
        foreach (var (id, config) in NamedConfigs().Where(area => area.Config != null))
            areaConfigs[id] = config!;
        foreach (var config in areaConfigs.Values)
            config.Init();
        if (PersonMovePath?.Get<WalkerPaths>() is { } ways)
            GameApp.GetUtility<MapUtility>().BindPersonLayer(ways.Paths);
    }

    /// <summary>Null for an area that has no objects in this era.</summary>
    public AreaConfig? Get(int areaID) =>
        areaConfigs.TryGetValue(areaID, out var config) && config.root.Exists() ? config : null;

    public bool NeedLevel(int needLevel) => FactoryLevel >= needLevel;

    private (int Id, AreaConfig? Config)[] NamedConfigs() =>
    [
        (1, 招募处), (10, 预分配点), (11, 分配处),
        (21, 战士训练1), (22, 射手训练1), (23, 盾兵训练1),
        (31, 战士训练2), (32, 射手训练2), (33, 盾兵训练2),
        (41, 战士训练3), (42, 射手训练3), (43, 盾兵训练3),
        (101, 兵营), (91, 远征), (191, 退伍处), (201, 时代地标), (121, 酒馆),
        (131, 图书馆), (141, 教室), (151, 健身房), (211, 在线奖励),
    ];
}
