using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Views;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The warriors' third camp. Where the view has fighters, each product at work becomes one.</summary>
public sealed class AreaTraining_Warrior3 : AreaTraining
{
    private static readonly Vector2 Chest = new(0, .3f);

    private readonly Dictionary<MachineBase, TrainingBattleRole> players = [];

    public TrainingBattleGroup playerGroup => field ??= new(Object);

    public TrainingBattleGroup enemyGroup => field ??= new(Object);

    /// <summary>An enemy strikes; it does no harm.</summary>
    public static async Task EnemyAttack(TrainingBattleRole caster, TrainingBattleRole target)
    {
        caster.SetFace(target.Object.Position, force: false);
        caster.TriggerAttack();
        await Wait.Seconds(.3, life: caster.Use);
    }

    /// <summary>An enemy runs into a warrior, who cannot turn until he has come to himself.</summary>
    public static async Task EnemyDash(TrainingBattleRole caster, TrainingBattleRole target)
    {
        caster.TriggerAttack();
        target.LockFace(true);
        float face = caster.GetFaceX();
        FactoryEffectManager.PlayEffect("撞击", caster.Object.Position + Chest with { X = face * .3f }, 1)?.LocalScale =
            new Vector2(face, 1);
        target.Hurt();
        await Wait.Until(target.CanAction, target.Life);
        target.LockFace(false);
    }

    /// <summary>A warrior's blow takes one point of life.</summary>
    public async Task WarriorAttack(TrainingBattleRole caster, TrainingBattleRole target)
    {
        caster.SetFace(target.Object.Position, force: false);
        caster.LockFace(true);
        caster.TriggerAttack();
        await Wait.Seconds(.5, life: caster.Life);
        if (enemyGroup.roles.Contains(target))
        {
            FactoryEffectManager.PlayEffect("攻击特效", target.Object.Position + Chest, .4f, 1);
            target.Hurt();
            enemyGroup.TakeDamage(1, target);
        }

        await Wait.Seconds(.2, life: caster.Life);
        caster.LockFace(false);
    }

    public void CreatePlayer(MachineBase machine)
    {
        RemovePlayer(machine);
        if (View is FactoryView.WarriarTrainingConfig3 { warriorPrefab: { } warrior } && machine.pmono is { } product)
            players[machine] = playerGroup.CreateRole(warrior, product.Object.Position);
    }

    public void RemovePlayer(MachineBase machine)
    {
        if (!players.Remove(machine, out var role))
            return;
        playerGroup.Remove(role);
        role.Object.Destroy();
    }

    public void RemoveEnemy(TrainingBattleRole role)
    {
        if (enemyGroup.roles.Remove(role))
            TrainingBattleGroup.Bury(role);
    }
}
