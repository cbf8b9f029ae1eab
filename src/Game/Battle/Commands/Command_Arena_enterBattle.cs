/*
 * Turns an arena rival into an ordinary battle. Both sides' names and heads go to the battle model
 * first, then the rival's managers are converted to enemy slots and the finished Battle_map_data
 * is sent to Command_battle_start. A rival without enemies is refused there, after the model has
 * already been changed.
 */
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Enters the fight against a rival of the arena.</summary>
public sealed class Command_Arena_enterBattle : Command
{
    public required ArenaSystem.ItemData areaItem;

    protected override void OnExecute()
    {
        var model = GameApp.GetModel<BattleModel>();
        model.autoNext = false;
        model.SetArenaData(new ArenaResultContent.ArenaResultContentData
        {
            myName = PlayerName.Shown,
            myHead = HeadUICtrl.Current(),
            enemyName = Rivals.NameOf(areaItem),
            enemyHead = Rivals.HeadOf(areaItem),
        });
        var data = new Battle_map_data
        {
            type = E_battleMapType.arena_fight,
            levelDes = LanguageConfig.Get("竞技场"),
            bgId = ArenaBackground,
            power = ArenaPower.Of(areaItem),
            buzhen = areaItem.managers.ConvertAll(SlotOf),
            enemyCir = areaItem.enemyCir,
        };
        GameApp.SendCommand(new Command_battle_start { data = data });
    }

    /// <summary>
    /// One manager becomes one slot: a hero and his soldiers. Base attributes are looked up by ID,
    /// then HP and ATK are replaced with the rival's own numbers; "with" changes a copy, not the
    /// object that the rules returned. The rival's skill level applies to the hero only, soldiers
    /// stay at 1.
    /// </summary>
    private FightSystem.fight_buzhen SlotOf(ArenaSystem.ManagerData manager) => new()
    {
        type = FightSystem.fight_buzhen.E_buzhenType.instructorTakeSoldier,
        instructor = Unit(manager.id, areaItem.instructorSkillLevel) with { HP = manager.hp, ATK = manager.atk },
        soldier = Unit(manager.soldierID, skillLevel: 1) with { HP = manager.soldierHp, ATK = manager.soldierAtk },
        takeNum = manager.soldierCount,
    };

    private static Real_MonsterData Unit(int monsterId, int skillLevel) =>
        GameApp.GetSystem<FightSystem>().GetFullAttr(monsterId, isEnemy: true, needCheck: false, skillLevel);
}
