using Kelvory.Engine;
using Kelvory.Engine.Time;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Places;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Play.Playing;

/// <summary>Logs an error for whatever would clog the base: an orphaned place, a wrong count, somebody stuck.</summary>
internal sealed class Audit
{
    /// <summary>The longest way through the base, with a wait in every queue, takes a fraction of this.</summary>
    private const double LongestStay = 15 * 60;

    /// <summary>
    /// When each walker was first seen. The key is the object's current use, because objects are reused.
    /// </summary>
    private Dictionary<Life, double> arrivals = [];

    public void Run(double now)
    {
        if (MapParam.s_forceEnd_whenShidaibianqian)
            return;
        var people = Session.People;
        foreach (var (name, queue) in MapParam.S_Sequence)
            CheckHolders(name, queue.Holders, people, one => MapParam.GetSequenceBy_status(one.status) == name);
        foreach (var (name, camp) in MapParam.S_StudyPos)
            CheckHolders(name, camp.Holders, people, one => MapParam.GetStudyPosBy_status(one.status) == name);

        // Walkers at the office are counted from some moment at its desk on.
        int atOffice = people.Count(one => one.status.Family() == Status.招募处 && one.wait_stay_sequence == 0);
        int enlisted = people.Count(one => one.status.Family()
            is not (Status.入口 or Status.招募处 or Status.兵营出发登船 or Status.退伍离开 or Status.出口));
        if (MapParam.person_SceneNum < enlisted || MapParam.person_SceneNum > enlisted + atOffice)
            Log.Error($"{MapParam.person_SceneNum} people are counted, but {enlisted} are on their way.");

        arrivals = people.Where(one => !WaitsForOrder(one))
            .ToDictionary(one => one.Use, one => arrivals.GetValueOrDefault(one.Use, now));
        foreach (var one in people.Where(one => now - arrivals.GetValueOrDefault(one.Use, now) > LongestStay))
            Log.Error($"Somebody is stuck in {one.status} at {one.Object.Position}.");
    }

    /// <summary>In front of full barracks they rightly wait for as long as no order comes.</summary>
    private static bool WaitsForOrder(MapPersonControl one) =>
        one.status == SoldierLine.Of(one.status)?.Barracks && !MapParam.s_checkBarrackCanEnter(one.Line);

    private static void CheckHolders(
        Enum name, IEnumerable<MapPersonControl?> holders, List<MapPersonControl> people,
        Func<MapPersonControl, bool> belongs)
    {
        foreach (var places in holders.OfType<MapPersonControl>().GroupBy(one => one))
        {
            if (!people.Contains(places.Key) || !belongs(places.Key) || places.Count() > 1)
                Log.Error($"A place of {name} is held by somebody who does not use it ({places.Key.status}).");
        }
    }
}
