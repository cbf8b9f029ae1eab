using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Shell;
using static Kelvory.Game.Rewards.BtnUtility;
using static Kelvory.Game.Rewards.BtnUtility.E_btn;

namespace Kelvory.Game.Progression.Hints;

/// <summary>The hints of the finger that points at what to press next, without blocking anything.</summary>
public sealed class WeakGuideSystem : GameSystem
{
    private readonly Dictionary<E_weakGuideType, OpenCircleClass> actionDic = new()
    {
        [E_weakGuideType.TaskTrackAlter] = new(任务追踪, 待定),
        [E_weakGuideType.SeeAd] = new(双倍收益, 双倍收益播放),
        [E_weakGuideType.battle_joinBattle] = new(战斗按钮, 开始战斗),
        [E_weakGuideType.instructor_levelUp] = new(经理按钮, 待定, 经理升级),
        [E_weakGuideType.UpdateBuilding_shouyi] = new(初级战士收益),
        [E_weakGuideType.UpdateBuilding_rongliang] = new(初级战士容量),
        [E_weakGuideType.UpdateBuilding_sudu] = new(初级战士效率),
        [E_weakGuideType.UpdateZhaomu_shouru] = new(招募处收入升级),
        [E_weakGuideType.UpdateZhaomu_renshu] = new(招募处人数升级),
        [E_weakGuideType.UpdateBuilding_unlock] = new(解锁中级战士),
        [E_weakGuideType.set_instructor_on] = new(经理上阵头像),
        [E_weakGuideType.updateLandMark_zs] = new(时代地标按钮, 时代地标_zs按钮),
        [E_weakGuideType.updateLandMark_ss] = new(时代地标按钮, 时代地标_ss按钮),
        [E_weakGuideType.updateLandMark_ds] = new(时代地标按钮, 时代地标_ds按钮),
    };

    public enum E_weakGuideType
    {
        None = 0,
        TaskTrackAlter = 1,
        SeeAd = 2,
        clickAd2Button = 3,
        battle_joinBattle = 4,
        instructor_levelUp = 5,
        instructor_select_specialId = 6,
        UpdateBuilding_shouyi = 7, // a camp's income
        UpdateBuilding_rongliang = 8, // a camp's slots
        UpdateBuilding_sudu = 9, // a camp's speed
        UpdateZhaomu_shouru = 10, // the recruitment office's income
        UpdateZhaomu_renshu = 11, // the recruitment office's head count
        UpdateBuilding_unlock = 12,
        set_instructor_on = 13,
        updateLandMark_zs = 14, // warriors
        updateLandMark_ss = 15, // shooters
        updateLandMark_ds = 16, // shield bearers
    }

    /// <summary>The hint that was started last.</summary>
    public E_weakGuideType _type { get; private set; }

    /// <summary>The hero whose card the finger is about to point at; null if it has another goal.</summary>
    public int? HintedHero => actionDic.GetValueOrDefault(_type)?.GetCurrentBtn() is >= 经理1 and <= 经理18 and var card
        ? card - 经理1 + 1
        : null;

    private static WeakGuideUI? _weakGuideUI => UIManager.It?.WeakGuideUI.Get<WeakGuideUI>();

    /// <summary>Starts a hint in place of the running one. One that has no buttons is ignored.</summary>
    /// <param name="type">The hint.</param>
    /// <param name="instructorId">The hero, for the hint that levels one.</param>
    public void SetGuideCircle(E_weakGuideType type, int instructorId)
    {
        if (!actionDic.TryGetValue(type, out var hint))
            return;
        if (type == E_weakGuideType.instructor_levelUp)
        {
            var card = 经理1 + instructorId - 1;
            if (card is < 经理1 or > 经理18)
                return;
            hint.btnList[1] = card;
        }
        else if (type == E_weakGuideType.TaskTrackAlter)
        {
            hint.btnList[1] = 主线任务0 + GameApp.GetSystem<TaskSystem>().Get1TaskFrom4Task();
        }

        _type = type;
        hint.ResetIndex();
        _weakGuideUI?.ShowFinger(hint);
    }

    /// <summary>Steps the last started hint on.</summary>
    /// <returns>Whether it has ended.</returns>
    public bool CurrentNext()
    {
        if (!actionDic.TryGetValue(_type, out var hint))
            return true;
        hint.NextBtn();
        return hint.IsEnd();
    }

    /// <summary>One hint: the buttons that lead to a goal, and how far the player has come.</summary>
    public sealed class OpenCircleClass(params E_btn[] buttons)
    {
        private int index;

        public E_btn[] btnList => buttons;

        public E_btn? GetCurrentBtn() => IsEnd() ? null : buttons[index];

        public void NextBtn() => index++;

        public void ResetIndex() => index = 0;

        public bool IsEnd() => index >= buttons.Length;
    }
}
