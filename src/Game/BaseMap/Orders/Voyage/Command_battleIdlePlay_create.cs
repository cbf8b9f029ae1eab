/*
 * Puts the boat show on its canvas, scaled to the map. The check for an existing instance makes a
 * repeated command do nothing.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Home.Labels;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Creates the boat show, once in a run.</summary>
public sealed class Command_battleIdlePlay_create : Command
{
    protected override void OnExecute()
    {
        if (BattleIdlePlay.It != null)
            return;
        var show = Templates.Load("Battle/BattleIdlePlay").Copy(UIManager.It.worldCanvas_battle_idle.Object);
        show.LocalScale = new Vector2(HeadUIBase.MapScale);
    }
}
