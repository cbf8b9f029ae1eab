using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Lets a hero who was just obtained join the main formation, if a slot is free.</summary>
public sealed class Command_battle_auto_up_new_get_instructor : Command
{
    public int instructorId;

    protected override void OnExecute()
    {
        var rules = GameApp.GetSystem<FightSystem>();
        rules.FlushManager();
        rules.AddNewInstructor(instructorId);
    }
}
