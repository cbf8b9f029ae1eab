using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config;
using Kelvory.Game.Core.Architecture;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Battles;

/// <summary>Fights battles in the running game, with automatic skills.</summary>
internal sealed class Commander
{
    /// <summary>A fight that lasts this many seconds counts as one that does not end.</summary>
    public const double TimeLimit = 150;

    /// <summary>The home level from which all five slots are open.</summary>
    private const int AllSlotsOpen = 20;

    private readonly Session session;
    private readonly Options options;
    private bool? isWon;

    public Commander(Session session, Options options)
    {
        (this.session, this.options) = (session, options);
        Session.Home.FactoryLevel.Value = AllSlotsOpen;
        GameApp.GetModel<SaveModel>().battle_skill_auto = true;
        GameApp.RegisterEvent<BattleView.Event_battleEnd>(end => isWon = end.isWin, Life.Game);
    }

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <param name="army">The player's side, which also names the stage.</param>
    /// <param name="enemyFactor">Multiplies the attack and the life of every enemy.</param>
    public Outcome Fight(PlannedArmy army, double enemyFactor = 1)
    {
        army.Raise(session);
        var stage = TableManager.It.table.MapStageDataByID[army.Stage];
        return Fight(new Command_battle_enterBattle { map = stage }, enemyFactor);
    }

    /// <summary>Fights the battle that the command enters, with the current army.</summary>
    public Outcome Fight(Command enter, double enemyFactor = 1)
    {
        GameApp.SendCommand(enter);
        Model.autoNext = true;
        session.StepUntil(() => Model.battle_run);
        // The window offers the top speed to members only.
        BattleModel.s_fight_speed = Rules.SpeedRealDic[options.BattleSpeed];
        foreach (var enemy in Rules.fighters.Where(unit => unit.isEnemy))
            (enemy.atk, enemy.life, enemy.maxLife) = (Scaled(enemy.atk), Scaled(enemy.life), Scaled(enemy.maxLife));

        isWon = null;
        double start = Clocks.RealNow;
        while (isWon == null && Clocks.RealNow - start < TimeLimit)
            session.Step();
        var outcome = new Outcome(isWon == true, Clocks.RealNow - start, Rules.GetAllOnlinePower());
        Leave();
        return outcome;

        int Scaled(int value) => Math.Max(1, (int)(value * enemyFactor));
    }

    /// <summary>Closes the battle without its result, whose rewards would change the next army.</summary>
    private void Leave()
    {
        var window = UIManager.It.Find<BattleView>()!.Panel;
        window.Close();
        session.StepUntil(() => !window.Object.Active);
    }

    /// <summary>How a fight went, and the power that the player's side was shown with.</summary>
    public readonly record struct Outcome(bool IsWon, double Seconds, int Power);
}
