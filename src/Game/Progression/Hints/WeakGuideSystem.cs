namespace Kelvory.Game.Progression.Hints;

/// <summary>The hints of the finger that points at what to press next, without blocking anything.</summary>
public sealed class WeakGuideSystem : GameSystem
{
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

    /// <summary>Starts a hint in place of the running one.</summary>
    /// <param name="type">The hint.</param>
    /// <param name="instructorId">The manager, for the hint that levels one.</param>
    public void SetGuideCircle(E_weakGuideType type, int instructorId) => _type = type;
}
