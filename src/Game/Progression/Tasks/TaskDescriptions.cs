/*
 * Builds a task's text from its template number: special cases return early, and the rest fill the
 * template row's language key with values chosen by template.
 */
using Kelvory.Game.Battle;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tasks.E_taskTemplate;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Says in the player's language what a task asks for.</summary>
internal static class TaskDescriptions
{
    private static Table Tables => TableManager.It.table;

    public static string Describe(int templateId, int targetValue, int targetParameter)
    {
        var template = (E_taskTemplate)templateId;
        if (template == Login)
            return LanguageConfig.Get("登陆");
        // Stops an unknown number before the row lookup below; the caller gets an empty text and
        // the log an error.
        if (!Enum.IsDefined(template))
        {
            Log.Error($"{templateId}的描述未定义");
            return "";
        }

        if (template == ChestOpenings && targetValue == 1)
            return LanguageConfig.Format("任务描述_13_一次", LanguageConfig.Get("宝箱"));
        var row = Tables.TaskTemplateDataByTaskID[templateId];
        // The order of the values must match the placeholders of the language text. Area templates
        // pass the name first, and an empty one if the row fixes the area, so that the target
        // stays second: target 5 gives [name, 5] or ["", 5].
        object[] values = template switch
        {
            CampIncome or CampSlots or CampSpeed or BuildArea or AreaRank =>
                [row.BuildingID == Command_task_track.NamedByTheTask ? AreaName(targetParameter) : "", targetValue],
            ChestOpenings => [LanguageConfig.Get("宝箱"), targetValue],
            ClearStage => [GameApp.GetSystem<FightSystem>().translateLevelDes(targetValue)],
            ManagerLevel => [LanguageConfig.Get(Tables.InstructorBaseDataByID[targetParameter].NameKey), targetValue],
            ReachEra => [GameApp.GetUtility<UIUtility>().GetShidaiName(targetParameter)],
            _ => [targetValue],
        };
        return LanguageConfig.Format(row.LanguageKey, values);
    }

    private static string AreaName(int areaId) => LanguageConfig.Get(Tables.BuildingBaseDataByID[areaId].NameKey);
}
