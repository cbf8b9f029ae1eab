using Kelvory.Game.Areas;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Formation;

/// <summary>The badge over a placed hero: his level, and the line of soldiers that he leads.</summary>
public sealed class PB_instructorLv : Component
{
    public Label InstructorLvTxt = null!;
    public Image InstructorTypeIcon = null!;

    /// <summary>The icons of warriors, archers and knights.</summary>
    public Sprite? sp_zs, sp_ss, sp_ds;

    public void SetInstructorId(int id)
    {
        Object.Active = true;
        if (GameApp.GetSystem<FightSystem>().GetInstructorByMonsterID(id) is not { } hero)
            return;
        InstructorLvTxt.Text = $"Lv.{hero.lv}";
        InstructorTypeIcon.Sprite = hero.takeType switch
        {
            SoldierType.Warrior => sp_zs,
            SoldierType.Shooter => sp_ss,
            SoldierType.Knight => sp_ds,
            _ => InstructorTypeIcon.Sprite,
        };
    }
}
