using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>Base of the windows that show the league. They are drawn anew when a day passes in it.</summary>
public abstract class ArenaWindow : BattleModeWindow, ISample
{
    protected const string CoinCounter = "item_82";

    private readonly Shown<long> second = new();

    protected static ArenaSystem Arena => GameApp.GetSystem<ArenaSystem>();

    protected static ArenaSystem.Data League => Arena.GetData();

    public override void OnOpen() =>
        GameApp.RegisterEvent<ArenaSystem.Event_leagueUpdated>(_ => RefreshView(), WhileOpen);

    public sealed override void RefreshView()
    {
        Draw();
        DrawStatusBar();
    }

    public virtual void ShowSample()
    {
        if (!Arena.HasLeague)
        {
            SaveMgr.It.mainFactory.EvolutionLv.Value = 2;
            SampleHeroes.Own();
            Arena.Open();
            Arena.IsOpenNew = false;
        }

        Draw();
    }

    protected static string EndsIn(long seconds) =>
        LL("结束时间") + LanguageConfig.Connect() + Time.TimeString(seconds);

    protected abstract void Draw();

    protected virtual void DrawStatusBar() => ShowCounters(CoinCounter);

    /// <summary>Draws the window's countdown, if it has one. Runs once a second.</summary>
    protected virtual void DrawTime()
    {
    }

    protected override void OnLateUpdate()
    {
        if (second.Changes(Time.Ticks) && Arena.HasLeague)
            DrawTime();
    }
}
