using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Views;

namespace Kelvory.Game.Areas.Training.Camps;

/// <summary>The warriors' third camp. Where the view has fighters, each product at work becomes one.</summary>
public sealed class AreaTraining_Warrior3 : AreaTraining
{
    private static readonly Vector2 Chest = new(0, .3f);

    public TrainingBattleGroup playerGroup => field ??= new(Object);

    public TrainingBattleGroup enemyGroup => field ??= new(Object);

    public Dictionary<TrainingBattleRole, WarriorAppendData> playerApendDatas { get; } = [];

    public Dictionary<TrainingBattleRole, EnemyAppendData> enemyApendDatas { get; } = [];

    /// <summary>Steps that run once a frame until they return true.</summary>
    public List<Func<bool>> updateFuncs { get; } = [];

    /// <summary>Allows no move across the field: only the depth of the destination is taken.</summary>
    public static Vector3 RangeLimit(Vector3 from, Vector3 to) => new(from.X, from.Y, to.Z);

    public override void UpdateFunc()
    {
        base.UpdateFunc();
        updateFuncs.RemoveAll(static step => step());
    }

    public void CreatePlayer(MachineBase machine)
    {
        RemovePlayer(machine);
        if (View is not FactoryView.WarriarTrainingConfig3 { warriorPrefab: { } warrior } || machine.pmono == null)
            return;
        var role = playerGroup.CreateRole(warrior, machine.pmono.Object.Position);
        playerApendDatas[role] = new WarriorAppendData(Stations.IndexOf(machine));
    }

    public void RemovePlayer(MachineBase machine)
    {
        int index = Stations.IndexOf(machine);
        if (playerApendDatas.FirstOrDefault(player => player.Value.machine_index == index).Key is not { } role)
            return;
        playerApendDatas.Remove(role);
        playerGroup.Remove(role);
        role.Object.Destroy();
    }

    public void RemoveEnemy(TrainingBattleRole role)
    {
        if (!enemyApendDatas.Remove(role))
            return;
        enemyGroup.Remove(role);
        TrainingBattleGroup.Bury(role);
    }

    /// <summary>The state of an enemy. Its attacks do no damage.</summary>
    public sealed class EnemyAppendData
    {
        public TrainingBattleRole? attack_targetr { get; set; }

        public async Task Attack(TrainingBattleRole caster)
        {
            if (!attack_targetr.Exists())
                return;
            caster.SetFace(attack_targetr.Object.Position, force: false);
            caster.TriggerAttack();
            await Wait.Seconds(.3, life: caster.Use);
        }

        /// <summary>Runs into the warrior, who cannot turn until he recovers or the enemy falls.</summary>
        public async Task Dash2(TrainingBattleRole caster, AreaTraining_Warrior3 context)
        {
            var target = attack_targetr;
            if (!target.Exists())
                return;
            caster.TriggerAttack();
            target.LockFace(true);
            float face = caster.GetFaceX();
            var clash = caster.Object.Position + Chest with { X = face * .3f };
            FactoryEffectManager.PlayEffect("撞击", clash, 1)?.LocalScale = new Vector2(face, 1);
            target.Hurt();
            bool isOver = false;
            context.updateFuncs.Add(() => isOver = caster.hp <= 0 || !attack_targetr.Exists() || target.CanAction());
            await Wait.Until(() => isOver, target.Life);
            target.LockFace(false);
        }
    }

    /// <summary>The state of a warrior.</summary>
    /// <param name="machine_index">The station that he stands for.</param>
    public sealed record WarriorAppendData(int machine_index)
    {
        public TrainingBattleRole? attack_targetr { get; set; }

        /// <summary>A blow that does one point of damage.</summary>
        public async Task Attack(TrainingBattleRole caster, AreaTraining_Warrior3 context)
        {
            var target = attack_targetr;
            if (!target.Exists())
                return;
            caster.SetFace(target.Object.Position, force: false);
            caster.LockFace(true);
            caster.TriggerAttack();
            await Wait.Seconds(.5, life: caster.Life);

            // Another warrior may have felled it meanwhile.
            if (target.Exists() && target.hp > 0)
            {
                FactoryEffectManager.PlayEffect("攻击特效", target.Object.Position + Chest, .4f, 1);
                target.Hurt();
                if (--target.hp <= 0)
                {
                    context.RemoveEnemy(target);
                    attack_targetr = null;
                }
            }

            await Wait.Seconds(.2, life: caster.Life);
            caster.LockFace(false);
        }
    }
}
