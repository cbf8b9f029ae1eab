using Kelvory.Engine.Input;
using Kelvory.Game.BaseMap.Orders.Voyage;

namespace Kelvory.Game.Areas;

// The map objects that each kind of area needs. Whatever is missing is simply not shown.
public sealed partial class FactoryView
{
    public class AreaConfig
    {
        /// <summary>Shown while the area is built or on offer. The upgrade effects are its children.</summary>
        public SceneObject? root;

        /// <summary>Shown once the area is built.</summary>
        public SceneObject? model;

        public SceneObject? center;

        /// <summary>Where a label hides nothing of the model.</summary>
        public SceneObject? roof;
        public TapShape? click;

        public virtual void Init() => model?.Active = false;
    }

    public class StationConfig
    {
        /// <summary>Shown while the station is open.</summary>
        public SceneObject? model;

        public SceneObject? standPoint;

        public virtual void Init() => model?.Active = false;
    }

    public sealed class QueueStationConfig : StationConfig
    {
        public SceneObject? queuePoint;
    }

    public class TrainingAreaConfigBase : AreaConfig
    {
        /// <summary>The building site.</summary>
        public SceneObject? canUnlockShow;

        public SceneObject? instructorStandPoint;

        public override void Init()
        {
            base.Init();
            canUnlockShow?.Active = false;
        }
    }

    /// <summary>An area with stations of one kind, in the order of its slots.</summary>
    public abstract class StationsConfig<TStation> : TrainingAreaConfigBase
        where TStation : StationConfig
    {
        public List<TStation> stations = [];

        public override void Init()
        {
            base.Init();
            stations.ForEach(station => station.Init());
        }
    }

    public class NoneQueueTrainingConfig : StationsConfig<StationConfig>;

    public class SingleQueueTrainingConfig : StationsConfig<StationConfig>
    {
        public SceneObject? queuePoint;
    }

    public class MultiQueueTrainingConfig : StationsConfig<QueueStationConfig>;

    public sealed class RecruitConfig : MultiQueueTrainingConfig
    {
        /// <summary>Counts the people on the map.</summary>
        public Label? worldCountT;
    }

    public sealed class DistributeConfig : MultiQueueTrainingConfig;

    public sealed class BarrackConfig : MultiQueueTrainingConfig
    {
        public SceneObject? innerEnterPoint;
        public SceneObject? innerExitPoint;
        public SceneObject? headUIPoint;
        public List<SceneObject> patrolPoints = [];
    }

    public sealed class IndentConfig : SingleQueueTrainingConfig
    {
        public SceneObject? headUIPoint;
        public IndentViewShip? ship;

        // Where the soldiers and the boss of the boat show appear on the far shore.
        public SceneObject? self_born_point;
        public SceneObject? enemy_born_point;
    }

    public sealed class AreaHubConfig : SingleQueueTrainingConfig
    {
        public SceneObject? enterCheckPoint;

        /// <summary>One for each seat.</summary>
        public List<SceneObject> Goblets = [];
    }

    public sealed class AreaVeteranConfig : AreaConfig
    {
        public SceneObject? enterPoint;
        public SceneObject? leavePoint;
    }

    public sealed class AreaLandmarkConfig : AreaConfig
    {
        /// <summary>Shows the look of the step reached.</summary>
        public Picture? modelRender;
    }

    public sealed class AreaOnlineRewardConfig : AreaConfig;
}
