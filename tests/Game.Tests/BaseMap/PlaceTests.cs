/*
 * Tests the bookkeeping of places on the map, without running the game loop. The first two tests
 * cover queues: which recruiting desk a recruit picks, and how a PlaceList hands out and frees its
 * places. The last reads the paths of an era's layout and compares their way points with what each
 * status needs.
 */
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Places;
using Kelvory.Game.Persistence.Records;
using static Kelvory.Game.BaseMap.MapParam;
using static Kelvory.Game.BaseMap.Paths.MapMoveNode;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.Tests.BaseMap;

public sealed class PlaceTests : GameTest
{
    /// <summary>
    /// An era opens as many queues as its number. In era 3 the empty fourth queue is passed over, a
    /// tie goes to the first, and two full queues give none.
    /// </summary>
    [Theory]
    [InlineData(4, "3 0 2 2", E_sequence.招募处2)]
    [InlineData(2, "1 1 0 0", E_sequence.招募处1)]
    [InlineData(3, "2 2 1 0", E_sequence.招募处3)]
    [InlineData(2, "5 5 0 0", E_sequence.none)]
    public void A_recruit_joins_the_shortest_queue_of_his_era(int era, string lengths, E_sequence chosen)
    {
        SaveMgr.It.mainFactory.EvolutionLv.Value = era;
        foreach (var (queue, length) in lengths.Split(' ').Select(int.Parse).Index())
        {
            for (int i = 0; i < length; i++)
                S_Sequence[E_sequence.招募处1 + queue].Join(new MapPersonControl());
        }

        Assert.Equal(chosen, GetMinNumLineAtZhaomuchu());
    }

    [Fact]
    public void Only_its_holder_frees_a_place_and_nobody_passes_those_who_wait()
    {
        var (places, first, second, third) = (new PlaceList(3), Somebody(), Somebody(), Somebody());
        Assert.Equal((0, 1), (places.Join(first), places.Join(second)));

        // Second does not hold place 0, so this changes nothing and the place is still taken
        // below.
        places.Free(0, second);
        Assert.False(places.TryTake(0, second));
        // Place 2 is free but lies beyond the limit of 2, so there is nothing to take.
        Assert.Equal(-1, places.TakeFirst(limit: 2, third));

        places.Release(first);
        // Place 0 is free again, but third goes behind second, to place 2. With the last place
        // taken the list counts as full, though TakeFirst can still give out place 0.
        Assert.Equal(2, places.Join(third));
        Assert.True(places.IsFull);
        Assert.Equal(0, places.TakeFirst(limit: 2, first));

        static MapPersonControl Somebody() => new();
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Every_status_that_an_era_knows_has_a_path_with_the_way_points_that_it_needs(int era)
    {
        var map = new MapUtility();
        map.BindPersonLayer(EraLayouts.Of(era).Paths());
        var paths = map.personMovePath!;
        // Listed from the tail of the queue to its head, the order in which a walker passes them.
        E_point[] queue = [E_point.sequence4, E_point.sequence3, E_point.sequence2, E_point.sequence1, E_point.study];

        Assert.DoesNotContain(paths.Values.SelectMany(path => path), point => point.PointType == E_point.none);
        for (int desk = 0; desk < era; desk++)
            Assert.Equal(queue, Stops(Status.招募处_队列1 + desk));
        foreach (var door in SoldierLine.All.SelectMany(line => new[] { line.Desk, line.Barracks })
            .Concat(StudyPlace.All.Select(place => place.Entry)))
        {
            Assert.Equal([E_point.dispense, .. queue], Stops(door));
        }

        foreach (var place in StudyPlace.All)
        {
            // This camp is a course to run along, so it needs a start and an end; the others have
            // one spot to stand on.
            E_point[] training = place.Position == E_study_pos.战士2
                ? [E_point.training_move, E_point.training_move_end]
                : [E_point.training];
            for (int slot = 0; slot < place.MostSlots; slot++)
                Assert.Equal(training, Stops(place.StatusOf(slot)));
        }

        Assert.All(
            Enum.GetValues<Status>().Where(status => status is Status.入口 or >= Status.战士退伍),
            status => Assert.NotEmpty(paths[status]));

        // Keeps the way points between road and act_jump, which relies on the declared order of
        // E_point.
        E_point[] Stops(Status status) => [.. paths[status]
            .Select(point => point.PointType)
            .Where(kind => kind is > E_point.road and < E_point.act_jump)];
    }
}
