using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Moves a hero of the current formation to a slot. Whoever stood there takes his old one.</summary>
public sealed class Command_battle_exchange_person_pos : Command
{
    public int personId;
    public int posIndex;

    protected override void OnExecute()
    {
        var formation = GameApp.GetSystem<FightSystem>().GetBuzhenList();
        if (formation.IndexOf(personId) is not (>= 0 and var from))
            return;
        (formation[from], formation[posIndex]) = (formation[posIndex], personId);
        GameApp.GetModel<SaveModel>().RequestSave();
    }
}
