using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.NewcomerPacks;

namespace Kelvory.Game.Battle.Hud;

/// <summary>The battle's HUD: stage, power, life and boss. It also notices that a side has lost.</summary>
public sealed class battle_info_ui : Component
{
    private const int FramesBetweenChecks = 10;

    public Label level_txt = null!;
    public SideBar self = null!;
    public SideBar enemy = null!;
    public BossBar boss_node = null!;

    // The two players of an arena fight.
    public Image self_head_img = null!;
    public Image enemy_head_img = null!;
    public Label self_name_txt = null!;
    public Label enemy_name_txt = null!;

    private Fighter_control? _bindBoss;

    /// <summary>From the first frame of the fight on, the bars follow the fighters and not the formation.</summary>
    private bool hasFought;

    private static BattleModel Model => GameApp.GetModel<BattleModel>();

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>Forgets the battle that was shown.</summary>
    public void Reset()
    {
        hasFought = false;
        boss_node.Bind(_bindBoss = null);
    }

    /// <summary>Shows the current battle.</summary>
    public void SetData()
    {
        Reset();
        if (Model.currentBattleMapData is not { } battle)
            return;
        level_txt.Text = battle.levelDes;
        enemy.ShowPower(battle.power);
        ShowFormation();
        if (battle.type == Battle_map_data.E_battleMapType.arena_fight && Model.ArenaData is { } sides)
        {
            (self_name_txt.Text, self_head_img.Sprite) = (sides.myName, sides.myHead);
            (enemy_name_txt.Text, enemy_head_img.Sprite) = (sides.enemyName, sides.enemyHead);
        }
    }

    protected override void OnUpdate()
    {
        if (_bindBoss != Model.Bind_boss)
            boss_node.Bind(_bindBoss = Model.Bind_boss);
        hasFought |= Model.battle_run;
        if (!hasFought)
            ShowFormation();
        else if (Model.battle_run && Clocks.Frame % FramesBetweenChecks == 0)
            _flushSoldierNum();
    }

    /// <summary>The power and life of the formation as it is being edited.</summary>
    private void ShowFormation()
    {
        long power = 0, life = 0;
        foreach (int id in Rules.GetBuzhenList())
        {
            if (Rules.GetInstructorByMonsterID(id) is { } hero)
                (power, life) = (power + hero.power, life + OwnTroop.FullLife(hero));
        }

        self.ShowPower(power);
        self.ShowLife(life, life);
        enemy.ShowLife(Model.enemyMaxTotalLife, Model.enemyMaxTotalLife);
    }

    /// <summary>Shows both sides' life, and ends the battle if one has none. A draw is a loss.</summary>
    private void _flushSoldierNum()
    {
        long ownLife = 0, enemyLife = 0;
        foreach (var fighter in Rules.fighters)
        {
            if (fighter.isDead)
                continue;
            if (fighter.isEnemy)
                enemyLife += fighter.life;
            else
                ownLife += fighter.life;
        }

        self.ShowLife(ownLife, self.MaxLife);
        enemy.ShowLife(enemyLife, Model.enemyMaxTotalLife);
        if (ownLife == 0 || enemyLife == 0)
            _showGameEnd(isWin: ownLife > 0);
    }

    private static void _showGameEnd(bool isWin)
    {
        Model.SetBattleEnd(isWin);
        if (!isWin)
            LevelPackageCtrl.OnTriggerByBattleFail();
    }
}
