/*
 * Starts work when a walker's animation event names this station's index, and shows the shooter
 * only while that work lasts. Each frame then runs the work time and a cooldown; when the cooldown
 * is over, the camp decides between a volley and a single shot at an enemy in range. Damage goes
 * through the camp in both cases.
 */
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Training.Camps;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.Areas.Views;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Stations;

/// <summary>A station behind the palisade. While a walker trains here, a shooter fells dummies for him.</summary>
public sealed class Machine_Shooter2 : MachineBase
{
    private const float Range = 10;
    private const float ShotSeconds = 1.5f;
    private const int VolleyShots = 5;
    private const int VolleyDamage = 999;
    private const float VolleySpeed = 5;
    private const double VolleyGapSeconds = .4;

    private SoldierAttackAnimation? attackAnim;
    private float cool_timer;

    /// <summary>The index of the walkers' station that it shows.</summary>
    public int training_index => Camp.Stations.IndexOf(this);

    private AreaTraining_Shooter2 Camp => (AreaTraining_Shooter2)area;

    public override void SetView(FactoryView.StationConfig view)
    {
        base.SetView(view);
        attackAnim = view.model?.GetBelow<SoldierAttackAnimation>();
        // The view can be set while work is already running, so the shooter takes the current
        // state.
        attackAnim?.Object.Active = state.Value == State.Working;
    }

    public override void WorkStart()
    {
        // Shown before the base call, because that may end the work at once; the other order would
        // leave the shooter visible after WorkEnd.
        attackAnim?.Object.Active = true;
        base.WorkStart();
    }

    public override void WorkEnd()
    {
        attackAnim?.Object.Active = false;
        base.WorkEnd();
    }

    public void RestoreProgress() => WorkStart();

    public void ExcuteAttack(TrainingBattleRole? target, int damage, float speed)
    {
        if (target == null)
            return;
        // With no shooter to animate, the damage is dealt at once instead of in the attack's
        // callback.
        if (attackAnim == null)
        {
            Camp.TakeDamage(target, damage);
            return;
        }

        attackAnim.SetSpeed(speed);
        attackAnim.Attack(target.Object, () => Camp.TakeDamage(target, damage), null);
    }

    protected override void OnCreate() =>
        GameApp.RegisterEvent<Map_training_animator.Event_play_training_animator>(OnWalker, Life);

    protected override void OnUpdate()
    {
        if (state.Value != State.Working || MapParam.s_pause_person_action)
            return;
        base.OnUpdate();
        // The base update may just have ended the work. The cooldown runs only while working and
        // is not reset between jobs.
        if (state.Value != State.Working || (cool_timer -= Clocks.FrameTime) > 0)
            return;
        if (Camp.CanSuperAttackAnim())
        {
            SuperAttack().Forget();
            return;
        }

        cool_timer = ShotSeconds;
        // Finding no enemy still costs the full cooldown.
        ExcuteAttack(Camp.FindEnemy(Object.Position, Range), 1, 1);
    }

    /// <summary>
    /// With a CurWorkTime of 20 and a playTime of 15, progress starts at 5 and the work ends 15
    /// seconds later.
    /// </summary>
    private void OnWalker(Map_training_animator.Event_play_training_animator e)
    {
        if (e.type != MapParam.E_study_pos.射手2 || e.index != training_index)
            return;
        // The walker is hidden for his own training time, which a hero does not shorten.
        CurWorkProressTimer = CurWorkTime - e.playTime;
        WorkStart();
    }

    private async Task SuperAttack()
    {
        // Infinity less a frame's time stays infinite, so OnUpdate cannot fire or start a second
        // volley until the last line sets a finite cooldown.
        cool_timer = float.PositiveInfinity;
        FactoryEffectManager.PlayEffect("狂暴特效", (standPoint ?? Object).Position, .6f, 1.5f);
        foreach (var target in Camp.FindRandomEnemy(Object.Position, Range, VolleyShots))
        {
            if (state.Value != State.Working)
                break;
            // A target picked at the start may have fallen since; it is skipped without the pause
            // between shots.
            if (target.hp <= 0)
                continue;
            ExcuteAttack(target, VolleyDamage, VolleySpeed);
            await Wait.Seconds(VolleyGapSeconds, life: Life);
        }

        attackAnim?.SetSpeed(1);
        cool_timer = 1;
    }
}
