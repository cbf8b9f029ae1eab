using Kelvory.Engine.Storage;
using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>A start past the tutorial, for tests, benchmarks and tools: the setting "tutorial" with "off".</summary>
public static class TutorialSkip
{
    private const string Setting = "tutorial";
    private const string Off = "off";
    private const int RecruitmentOffice = ProductLine.MachineAreaID.征兵处;
    private const int FirstWarriorCamp = ProductLine.MachineAreaID.初级训练;

    /// <summary>Whether no segment is shown: a feature then counts as taught when it opens.</summary>
    public static bool IsOn => Settings.Get(Setting) == Off;

    /// <summary>Overrides the setting for this run.</summary>
    public static void Set(bool skips) => Settings.Set(Setting, skips ? Off : "on");

    /// <summary>Gives a new game the step and the levels of one that has been through the first segment.</summary>
    public static void AdvanceNewGame()
    {
        GameApp.GetModel<SaveModel>().guide_index = Startup.FirstStepOfFreePlay;
        var areas = SaveMgr.It.mainFactory.MachineDatas;
        areas[RecruitmentOffice] = areas[RecruitmentOffice] with { speedLevel = 2 };
        areas[FirstWarriorCamp] = areas[FirstWarriorCamp] with { incomeLevel = 10, speedLevel = 5 };
    }
}
