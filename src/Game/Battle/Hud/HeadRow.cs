using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Progression.Tutorial;

namespace Kelvory.Game.Battle.Hud;

/// <summary>The heads of the player's heroes during a fight.</summary>
public sealed class HeadRow : Component, IGuideTargets
{
    public IReadOnlyList<instructor_head> Heads => field ??= Object.AllBelow<instructor_head>();

    public IEnumerable<GuideTarget> GuideTargets =>
        [new(E_click_action.按钮_战斗释放技能, Heads.FirstOrDefault(head => head.IsCharged)?.button)];

    /// <summary>Gives each hero a head, and hides those that are left over.</summary>
    public void Bind(IReadOnlyList<Fighter_control> managers)
    {
        foreach (var (index, head) in Heads.Index())
            head.SetInscructor(managers.ElementAtOrDefault(index));
    }
}
