/*
 * Decides whether an unlock row's conditions hold, by turning each kind into a whole number and
 * comparing it with a threshold. Both conditions of a row must hold, unless _debug_open_all skips
 * the test. Look also calls _getGameValue for every kind about twice a second and retests the
 * waiting features when a number has changed, so these reads must stay cheap and free of side
 * effects.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Activities.SignIn;
using Kelvory.Game.Areas;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Features;

// What the conditions of the unlock table read from the game.
public sealed partial class UnlockUtility
{
    /// <summary>
    /// The next two camps are found by adding 1 and 2 to this id, so the three ids must stay
    /// consecutive.
    /// </summary>
    private const int FirstWarriorCamp = ProductLine.MachineAreaID.初级训练;
    private const int FirstShooterCamp = FirstWarriorCamp + 1;
    private const int FirstShieldCamp = FirstWarriorCamp + 2;
    private const int SecondWarriorCamp = ProductLine.MachineAreaID.中级训练;
    /// <summary>
    /// The comparison is strict: at guide_index 1012 the first tutorial still counts as running, at
    /// 1013 as over.
    /// </summary>
    private const int LastForcedStep = 1012;

    public bool AnyLazyAppear { get; set; }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>Without a base no condition holds, so the start-up and a change of era unlock nothing.</summary>
    private bool _checkAllConditionReach(myCondition row) => _debug_open_all || (Factory.It != null
        && _checkSigleCondition(row.condition0, row.value0) && _checkSigleCondition(row.condition1, row.value1));

    /// <summary>
    /// Yes-or-no kinds need 1 and ignore the row's parameter; the others need at least the
    /// parameter, so home level 5 meets a parameter of 5. A new yes-or-no kind must be listed here
    /// too, or its 0 or 1 is compared with the parameter.
    /// </summary>
    private bool _checkSigleCondition(ECondition kind, int parameter) => _getGameValue(kind) >= kind switch
    {
        ECondition.none or ECondition.完成订单 or ECondition.初级射手解锁 or ECondition.初级盾兵解锁 or ECondition.中级战士解锁
            or ECondition.强制引导结束或跳过 or ECondition.出现偷懒的士兵 or ECondition.收到邮件 => 1,
        _ => parameter,
    };

    /// <summary>The game value that a condition compares; true is 1 and false is 0.</summary>
    private int _getGameValue(ECondition kind) => kind switch
    {
        ECondition.初级战士收入等级 => Home.MachineDatas[FirstWarriorCamp].incomeLevel,
        ECondition.初级战士时间等级 => Home.MachineDatas[FirstWarriorCamp].speedLevel,
        ECondition.战士训练营2收入等级 => Home.MachineDatas[SecondWarriorCamp].incomeLevel,
        ECondition.初级战士rank => Home.RankOf(FirstWarriorCamp),
        ECondition.初级射手解锁 => Math.Sign(Home.RankOf(FirstShooterCamp)),
        ECondition.初级盾兵解锁 => Math.Sign(Home.RankOf(FirstShieldCamp)),
        ECondition.中级战士解锁 => Math.Sign(Home.RankOf(SecondWarriorCamp)),
        ECondition.家园星级 => Home.FactoryLevel.Value,
        ECondition.到达时代 => Home.EvolutionLv.Value,
        ECondition.通过战斗 => Save.battle_map_index - 1,
        ECondition.引导步骤超过 => Save.guide_index,
        ECondition.强制引导结束或跳过 => Save.guide_index > LastForcedStep ? 1 : 0,
        ECondition.完成订单 => Save.finishAnyOrder ? 1 : 0,
        ECondition.收到邮件 => Save.ReceiveMail ? 1 : 0,
        ECondition.出现偷懒的士兵 => AnyLazyAppear ? 1 : 0,
        ECondition.时代地标等级 => GameApp.GetSystem<LandmarkSystem>().GetCurrentStep(),
        ECondition.签到次数 => Daily7DayCtrl.CurrentIndex,
        ECondition.通过挑战 => GameApp.GetSystem<ChallegeSystem>().Cleared(ChallegeSystem.ChallegeType.Type1),
        _ => 1,
    };
}
