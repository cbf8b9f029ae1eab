using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>The stages of the campaign, and how far the player has come.</summary>
public static class Stages
{
    /// <summary>The id of the stage to fight next. All stages below it are cleared.</summary>
    public static int NextId => GameApp.GetModel<SaveModel>().battle_map_index;

    /// <summary>The stage to fight next; null when all are cleared.</summary>
    public static MapStageData? Next => Find(NextId);

    /// <summary>The chapter of the next stage; the last one when all are cleared.</summary>
    public static int Chapter => GameApp.GetSystem<FightSystem>().GetCharpterAndLevel().Chapter;

    public static MapStageData? Find(int id) => TableManager.It.table.MapStageDataByID.GetValueOrDefault(id);

    public static List<MapStageData> Of(int chapter) =>
        TableManager.It.table.MapStageData.FindAll(stage => stage.Chapter == chapter);

    /// <summary>A stage as the player reads it, such as "2-7".</summary>
    public static string NameOf(int id) => GameApp.GetSystem<FightSystem>().translateLevelDes(id);

    public static string ContinentName(int chapter) => LanguageConfig.Get($"大陆{chapter + 1}");
}
