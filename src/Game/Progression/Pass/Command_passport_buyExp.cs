using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Adds experience of the battle pass that has been paid for.</summary>
public sealed class Command_passport_buyExp : Command
{
    public int exp;

    protected override void OnExecute() => SaveMgr.It.InventoryCtrl.AppendByID(BattlePass.ExperienceItem, exp);
}
