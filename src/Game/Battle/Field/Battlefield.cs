using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Field;

/// <summary>The units of the fight: it takes them over from the formation stage, starts them and steps them.</summary>
internal sealed class Battlefield
{
    /// <summary>After so many seconds skills begin to charge and the end test runs.</summary>
    private const float RunDelay = .21f;

    /// <summary>After so many seconds, when the start effect has gone, the units begin to move.</summary>
    private const float MoveDelay = 1.2f;

    private readonly SceneObject maps = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.person);
    private readonly BattleModel model = GameApp.GetModel<BattleModel>();
    private readonly FightSystem rules = GameApp.GetSystem<FightSystem>();

    /// <summary>Moves every unit below the container into the fight.</summary>
    /// <returns>The player's heroes.</returns>
    public List<Fighter_control> _setBuZhenPersonIntoFightMap(SceneObject container)
    {
        var units = container.AllBelow<Fighter_control>(hidden: false);
        foreach (var unit in units)
        {
            GameApp.SendCommand(new Command_battle_add_fighter { data = unit.data! });
            unit.Object.SetParent(maps, keepPlace: true);
            unit.EnterFight(FighterPlans.For(unit.data!));
        }

        DepthOrder.Sort(maps, inFight: true);
        return units.FindAll(unit => unit.data is { isHero: true, isEnemy: false });
    }

    /// <summary>Starts the fight. If the tutorial holds it, the units wait for <see cref="StartTrees"/>.</summary>
    public async Task Start()
    {
        FieldZoom.MoveIn(model.Battle);
        await Wait.Seconds(RunDelay, life: model.Battle);
        model.battle_run = true;
        await Wait.Seconds(MoveDelay - RunDelay, life: model.Battle);
        await Wait.Until(static () => !GameSpeed.Paused, model.Battle);
        if (!BattleModel.s_fight_pause)
            StartTrees();
    }

    public void StartTrees()
    {
        foreach (var unit in rules.fighters)
        {
            if (!unit.isDead)
                unit.Control.Tree.Start();
        }
    }

    /// <summary>Called once a frame.</summary>
    public void Step()
    {
        if (!model.battle_run)
        {
            FightPace.Release();
            return;
        }

        FightPace.Keep(BattleModel.s_fight_speed);
        foreach (var unit in rules.fighters)
        {
            if (!unit.isDead)
                unit.Control.Update_run();
        }

        rules.SendSkillFire();
        // The caster of a time stop stands out of the crowd, and so does the effect that he adds last.
        if (GameSpeed.Frozen && rules.CurrentShootTimeFighter is { data: not null } caster)
            caster.Object.MoveToFront();
        else
            DepthOrder.Sort(maps, inFight: true);
    }

    /// <summary>Stops the battle, and sends all its objects back to their pools.</summary>
    public void Clear()
    {
        model.Stop();
        EventManager.instance.Raise(new Event_battle_spawnAll());
        rules.ClearFighter();
        rules.ClearShootTimeList();
        FieldZoom.Reset();
        FightPace.Release();
        BattleModel.s_fight_pause = GameSpeed.Paused = GameSpeed.Frozen = false;
    }
}
