using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.BattleModes;

/// <summary>Opens the campaign: the world map the first time in a chapter, else the chapter's map.</summary>
public sealed class Command_battle_enter_select : Command
{
    /// <summary>Also opens the panel of the idle income on the chapter's map.</summary>
    public bool needOpenIdle;

    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        if (save.battle_enter_map_index < Stages.Chapter)
        {
            save.battle_enter_map_index = Stages.Chapter;
            audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.battle_select);
            UIManager.It.Open<Battle_map_world>();
        }
        else if (Battle_map_select.Enter(Battle_map_select.CurrentChapter) is { } map && needOpenIdle)
        {
            map.OpenIdlePanel();
        }
    }
}
