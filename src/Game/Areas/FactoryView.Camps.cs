/*
 * Lists the map objects for the training scenes of these camps, as plain data that Init puts into
 * its starting state. Each Init override calls the inherited one first, which hides the model, the
 * building site and the stations, and then hides what the camp adds. Single references may be null
 * and lists empty, and Init then skips them.
 */
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Training.Traps;

namespace Kelvory.Game.Areas;

// The camps of tiers 2 and 3, each with a small scene of its own.
public sealed partial class FactoryView
{
    public sealed class WarriarTrainingConfig2 : SingleQueueTrainingConfig
    {
        /// <summary>The points of the obstacle course.</summary>
        public List<SceneObject> move_paths = [];

        public List<Training_Trap> traps = [];

        public override void Init()
        {
            base.Init();
            // An empty list is fine, but an entry must not be null: its Object is read without a
            // check.
            traps.ForEach(trap => trap.Object.Active = false);
        }
    }

    /// <summary>
    /// Adds no Init, so the inherited one runs and leaves the two prefabs' Active as it is.
    /// </summary>
    public sealed class WarriarTrainingConfig3 : SingleQueueTrainingConfig
    {
        public TrainingBattleRole? warriorPrefab;
        public TrainingBattleRole? enemyPrefab;
        public SceneObject? enemySpawnPoint;
        public List<SceneObject> enemyPatrolPoints = [];

        /// <summary>The outlines of the fighting ground.</summary>
        public List<Vector2[]> edges = [];
    }

    public sealed class ShooterTrainingConfig2 : SingleQueueTrainingConfig
    {
        public TrainingBattleRole? enemyPrefab;
        public List<SceneObject> enemy_move_paths = [];
        public List<SceneObject> enemy_attack_points = [];
    }

    public sealed class ShooterTrainingConfig3 : SingleQueueTrainingConfig
    {
        public SceneObject? carModelPrefab;

        /// <summary>The lap that the carts drive.</summary>
        public List<SceneObject> paths = [];

        public SceneObject? innerStoragePoint;
        public List<SceneObject> attackPoints = [];

        public override void Init()
        {
            base.Init();
            carModelPrefab?.Active = false;
        }
    }

    public sealed class KnightTrainingConfig2 : SingleQueueTrainingConfig
    {
        public List<SceneObject> followPoints = [];
    }

    public sealed class KnightTrainingConfig3 : SingleQueueTrainingConfig
    {
        public SceneObject? spawnPoint;
        public List<SceneObject> patrolPoints = [];
        public Machine_Knight3_Car? rolePrefab;

        public override void Init()
        {
            base.Init();
            // The prefab is a component, so it is hidden through its Object; null skips the
            // assignment.
            rolePrefab?.Object.Active = false;
        }
    }
}
