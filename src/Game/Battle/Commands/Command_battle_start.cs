/*
 * Every mode enters its battle through this command. OnExecute checks the type and the enemies;
 * Start then clears the old fighters, refreshes the records, stores the data and opens the window
 * behind a covered screen.
 */
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Sets a battle up and opens its window. A battle that could only be won unfought is refused.</summary>
public sealed class Command_battle_start : Command
{
    public required Battle_map_data data;

    protected override void OnExecute()
    {
        // Relies on the order of the enum: a type declared outside guanqia to tower is refused. A
        // refusal only logs, and leaves fighters and model as they were.
        if (data.type is < E_battleMapType.guanqia or > E_battleMapType.tower)
            Log.Error($"未知的战斗类型{data.type}");
        else if (data.type != E_battleMapType.arena_setDefenceZhenrong && !data.HasEnemies)
            Log.Error($"Battle {data.id} of type {data.type} has no enemies, and is not fought.");
        else
            Start().Forget();
    }

    private async Task Start()
    {
        var (model, rules) = (GameApp.GetModel<BattleModel>(), GameApp.GetSystem<FightSystem>());
        EventManager.instance.Raise(new Event_battle_spawnAll());
        BattleSounds.PlayMusic(data);
        rules.ClearFighter();
        rules.FlushManager();
        model.SetData(data);
        // Must follow SetData, since it works on the battle that has just been set.
        rules.AfterSetBattleMapData();
        // The window is requested only after this wait, so a sender cannot count on it being open
        // when the command returns.
        await Battle_pass_mask.CoverScreen(model.Battle);
        UIManager.It.OpenWhenFree<BattleView>(UILayer.middle, (view, _) => view.SetData(data));
        EventManager.instance.Raise(new BattleIdlePlay.Event_battle_start_idlePlay_pause());
    }
}
