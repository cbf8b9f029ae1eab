using Kelvory.Engine.Behaviour;
using static Kelvory.Engine.Behaviour.Tasks;

namespace Kelvory.Game.BaseMap.Behaviours;

/// <summary>
/// The behaviour tree of every walker. He goes from way point to way point; one at which he must wait sends the event
/// that says what he waits for.
/// </summary>
public static class WalkerPlan
{
    public const string WaitSequence = "BE_Event_WaitSequence";
    public const string Study = "BE_Event_Study";
    public const string WalkStudy = "BE_Event_Walk_Study";
    public const string WaitTrainingEnd = "BE_Event_WaitTraining_end";

    /// <summary>Variable: the place of the queue that he waits for.</summary>
    public const string SequenceIndex = "sequenceIndex";

    /// <summary>Variable: the camp in which he waits for a slot.</summary>
    public const string StudyPos = "studyPos";

    /// <summary>Variable: the seconds for which he lingers after the work at a desk.</summary>
    public const string StudyEndWaitTime = "studyEnd_waitTime";

    public static BehaviourPlan Plan { get; } = new(() => FirstOf(
        InOrder(new BE_conditional_Map_think(), new BE_action_Map_moveTowards()),
        OnEvent(WaitTrainingEnd, new BE_action_Map_waitTrainEnd()),
        OnEvent(WaitSequence, new BE_action_Map_waitSequenceEmpty()),
        OnEvent(WalkStudy, new BE_action_Map_waitStudyPosEmpty()),
        OnEvent(Study,
            new BE_action_Map_waitStudyStart_numLimit(),
            new BE_action_Map_waitStudyEnd(),
            new BE_action_Map_setStudyEnd(),
            Pause(StudyEndWaitTime))));
}
