/*
 * Runs a siege frame by frame: UpdateFunc adds dummies on a countdown and takes each through three
 * stages, along the path, then to a free attack point, then striking there. Callers pick targets
 * with the Find methods and hit them through TakeDamage, which keeps Enemies and currentEnemys in
 * step. SetView has to accept a view first; until then ground is null and no dummy appears.
 */
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Training.Battles;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The shooters' palisade: dummies walk up and beat it until whoever trains there shoots them down.</summary>
public sealed class AreaTraining_Shooter2 : AreaTraining
{
    private const float SpawnSeconds = 2;
    private const float StrikeSeconds = 2;
    private const float VolleySeconds = 5;
    private const int DummiesForVolley = 6;
    private const float AtOnce = 999;

    public int maxEnemyCount = 10;

    /// <summary>In map units a second.</summary>
    public float enemyMoveSpeed = 5;

    private readonly List<EnemyData> currentEnemys = [];
    private FactoryView.ShooterTrainingConfig2? ground;
    private float timer;
    private double super_attack_timer;

    /// <summary>The dummies that stand.</summary>
    public TrainingBattleGroup Enemies => field ??= new(Object);

    public override void SetView(FactoryView.AreaConfig View)
    {
        base.SetView(View);
        // Requiring a template and at least one path point here lets CreateEnemy use both
        // unchecked. The attack points may be empty: dummies then wait at the end of the path.
        if (View is FactoryView.ShooterTrainingConfig2 { enemyPrefab: not null, enemy_move_paths.Count: > 0 } config)
            ground = config;
        else
            ReportWrongView();
    }

    public override void UpdateFunc()
    {
        base.UpdateFunc();
        if (ground == null)
            return;
        // Goes on below zero while the field is full, so once it has run out, a freed place is
        // filled at the next update. It starts at 0, which brings the first dummy at once.
        timer -= Clocks.FrameTime;
        if (timer <= 0 && currentEnemys.Count < maxEnemyCount)
        {
            timer = SpawnSeconds;
            CreateEnemy();
        }

        foreach (var dummy in currentEnemys)
        {
            if (dummy.attackPoint != null)
                Besiege(dummy, dummy.attackPoint.Position);
            else if (dummy.current_path_index < ground.enemy_move_paths.Count)
                Approach(dummy, ground.enemy_move_paths);
            else
                dummy.attackPoint = FreePoint(ground.enemy_attack_points);
        }
    }

    /// <summary>A new dummy pops up at the beginning of the path.</summary>
    public void CreateEnemy()
    {
        if (ground == null)
            return;
        var enemy = Enemies.CreateRole(ground.enemyPrefab!, ground.enemy_move_paths[0].Position);
        enemy.Object.LocalScale = Vector2.Zero;
        enemy.ScaleTo(1, .3f).Ease(Ease.OutBack);
        currentEnemys.Add(new EnemyData(enemy));
    }

    /// <inheritdoc cref="TrainingBattleGroup.FindEnemy"/>
    public TrainingBattleRole? FindEnemy(Vector2 from, float maxDis) => Enemies.FindEnemy(from, maxDis);

    public List<TrainingBattleRole> FindRandomEnemy(Vector2 from, float maxDis, int count) =>
        Enemies.FindRandomEnemy(from, maxDis, count);

    public void TakeDamage(TrainingBattleRole enemy, int hp)
    {
        // The record has to go with the felled dummy, since it holds an attack point and counts
        // towards maxEnemyCount and the volley.
        if (Enemies.TakeDamage(hp, enemy))
            currentEnemys.RemoveAll(dummy => dummy.enemy == enemy);
    }

    /// <summary>Whether a station may fire a volley now; true uses up the chance for all stations.</summary>
    public bool CanSuperAttackAnim()
    {
        if (super_attack_timer > Clocks.Now || currentEnemys.Count < DummiesForVolley)
            return false;
        super_attack_timer = Clocks.Now + VolleySeconds;
        return true;
    }

    /// <summary>
    /// True from the moment a dummy claims its point, even while it is still walking there.
    /// </summary>
    public bool EnemyIsInAttackPoint(TrainingBattleRole enemy) =>
        currentEnemys.Exists(dummy => dummy.enemy == enemy && dummy.attackPoint != null);

    protected override void OnDestroy() => Pool.Dispose(ground?.enemyPrefab);

    private void Approach(EnemyData dummy, List<SceneObject> path)
    {
        var place = dummy.enemy.Object.Position;
        // Spends the frame's distance across several path points if need be. With a step of .5 and
        // the next point .2 away, the dummy reaches it and has .3 left for the one after. Both new
        // values are computed from the old place.
        for (float step = enemyMoveSpeed * Clocks.FrameTime; step > 0 && dummy.current_path_index < path.Count;)
        {
            var next = path[dummy.current_path_index].Position;
            (place, step) = (place.Towards(next, step), step - Vector2.Distance(place, next));
            if (step > 0)
                dummy.current_path_index++;
        }

        dummy.enemy.MoveTo(place, AtOnce);
    }

    private void Besiege(EnemyData dummy, Vector2 point)
    {
        var (enemy, place) = (dummy.enemy, dummy.enemy.Object.Position);
        if (Vector2.Distance(place, point) > .1f)
        {
            enemy.MoveTo(point, enemyMoveSpeed);
            return;
        }

        // Moving it to where it stands changes no position, but brings back the Walk animation
        // once a strike is over.
        enemy.MoveTo(place, AtOnce);
        // Starts at 0, so the first strike comes on arrival. The 2 seconds between strikes outlast
        // the 1 second for which an attack keeps the role busy.
        dummy.attack_cool_time -= Clocks.FrameTime;
        if (dummy.attack_cool_time >= 0)
            return;
        dummy.attack_cool_time = StrikeSeconds;
        enemy.TriggerAttack();
        // The shooters stand to the left of their palisade.
        enemy.SetFace(place - Vector2.UnitX, force: true);
    }

    /// <summary>The last point that no dummy occupies.</summary>
    private SceneObject? FreePoint(List<SceneObject> points)
    {
        for (int i = points.Count - 1; i >= 0; i--)
        {
            bool isHeld = false;
            foreach (var dummy in currentEnemys)
                isHeld |= dummy.attackPoint == points[i];
            if (!isHeld)
                return points[i];
        }

        // The caller asks again next frame, so a waiting dummy can take the point of one that
        // fell.
        return null;
    }

    private sealed record EnemyData(TrainingBattleRole enemy)
    {
        public int current_path_index;
        public SceneObject? attackPoint;
        public float attack_cool_time;
    }
}
