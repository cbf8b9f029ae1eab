/*
 * Fills the row with the player's score, rank and remaining league time, read afresh from
 * ArenaSystem. RefreshView runs again on each league event, and leaves the row untouched until a
 * league exists.
 */
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Arena;

/// <summary>The arena's row in the list of activities.</summary>
public sealed class ActiveListItem_Arena : UIBase
{
    [Node(".")] public Button btnFunc = null!;
    public Label timerT = null!;
    public Label sortT = null!;
    public Label scoreT = null!;
    public SceneObject dot = null!;

    public override void RefreshView()
    {
        var arena = GameApp.GetSystem<ArenaSystem>();
        if (!arena.HasLeague)
            return;
        scoreT.Text = $"{arena.GetMyData().score}";
        // MySort counts from 0, so the leader is shown as 1.
        sortT.Text = $"{arena.MySort() + 1}";
        timerT.Text = Time.TimeString(arena.GetData().SecondsLeft);
        dot.Active = arena.HasRedpoint();
    }

    protected override void OnCreate() =>
        GameApp.RegisterEvent<ArenaSystem.Event_leagueUpdated>(_ => RefreshView(), Life);
}
