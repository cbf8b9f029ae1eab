/*
 * Looks up the requested queue in S_Sequence and, while it has room, sets the walker's route to it
 * and books his place. When it is full, the kind of queue decides which status he gets instead,
 * and for soldiers' camps and barracks also what he says as he goes. TurnAway carries out both.
 */
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Talk;
using static Kelvory.Game.BaseMap.MapParam;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Books the walker a place in a queue, or turns him away when it is full.</summary>
public sealed class Command_map_dispenseSequence : Command
{
    private const int EraWithoutTavern = 2;

    public required MapPersonControl mapPersonControl;
    public E_sequence fenpeiSequence;

    protected override void OnExecute()
    {
        // The indexer throws for none, the default of fenpeiSequence, because S_Sequence has no
        // entry for it.
        if (!S_Sequence[fenpeiSequence].IsFull)
        {
            // BookPlace is given no queue, so the route must be set first.
            mapPersonControl.SetTrainingSubRoad(fenpeiSequence, needReset: false);
            mapPersonControl.BookPlace();
            return;
        }

        switch (fenpeiSequence)
        {
            case >= E_sequence.分配战士 and <= E_sequence.分配盾兵:
                TurnAway(Status.分配满离开);
                break;
            // Spans the numbers 30 to 53, so all twelve camps; the soldier's own line, not the
            // queue, picks status and words.
            case >= E_sequence.战士1 and <= E_sequence.盾兵4:
                var line = SoldierLine.Of(mapPersonControl.Line);
                TurnAway(line.Discharged, line.TurnedAway);
                break;
            case >= E_sequence.战士兵营 and <= E_sequence.盾兵兵营:
                bool goesHome = SaveMgr.It.mainFactory.EvolutionLv.Value == EraWithoutTavern;
                TurnAway(goesHome ? Status.兵营满离开 : Status.兵营满离开喝酒, E_PersonTalks.sequence_by_full);
                break;
            case E_sequence.酒吧:
                TurnAway(Status.喝酒后退伍);
                break;
            default:
                Log.Error($"分配队伍满缺少{fenpeiSequence}");
                break;
        }
    }

    private void TurnAway(Status status, E_PersonTalks? talk = null)
    {
        mapPersonControl.SetStatus(status, clearTarget: false);
        if (talk != null)
            mapPersonControl.Say(talk.Value);
    }
}
