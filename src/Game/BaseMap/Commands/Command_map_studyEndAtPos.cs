/*
 * Settles what follows from finished work, depending on the desk: recruitment brings a cheer, an
 * event for the people count and a payment, distribution only a call to the guide system. Training
 * is ended by Command_map_trainingEnd instead.
 */
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Ends a walker's work at a desk.</summary>
public sealed class Command_map_studyEndAtPos : Command
{
    public E_study_pos studyPos;
    public required MapPersonControl mapPerson;

    protected override void OnExecute()
    {
        switch (studyPos)
        {
            case E_study_pos.招募:
                mapPerson.Play("Cheer", loop: false);
                GameApp.SendEvent<AreaRecruit.Event_flushPersonNumShow>();
                mapPerson.Pay(GetTrainingIncome("zm"));
                break;
            case E_study_pos.分配:
                // He pays when he comes out again as a soldier.
                GameApp.GetSystem<GuideSystem>().SetGuidePersonFenpeiEnd();
                break;
            // The barracks doors need no follow-up and fall through silently; other positions log
            // an error.
            case not (E_study_pos.战士兵营 or E_study_pos.射手兵营 or E_study_pos.盾兵兵营):
                Log.Error($"缺少学习完后的处理{studyPos}");
                break;
        }
    }
}
