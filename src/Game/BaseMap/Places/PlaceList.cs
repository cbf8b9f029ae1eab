namespace Kelvory.Game.BaseMap.Places;

/// <summary>
/// The places of a queue, its desk first, or the slots of a camp. Each records its holder, and only he can release it.
/// </summary>
public sealed class PlaceList(int count)
{
    private readonly MapPersonControl?[] holders = new MapPersonControl?[count];

    /// <summary>Null where a place is free.</summary>
    public IReadOnlyList<MapPersonControl?> Holders => holders;

    public int Booked => holders.Count(static holder => holder != null);

    /// <summary>Nobody may pass those who wait: with its last place booked a queue is full, gaps or not.</summary>
    public bool IsFull => holders[^1] != null;

    /// <summary>Gives the walker the place if it is free.</summary>
    public bool TryTake(int place, MapPersonControl person) => (holders[place] ??= person) == person;

    /// <summary>
    /// Gives the walker the first free place below the limit and returns its index; -1 if there is none.
    /// </summary>
    public int TakeFirst(int limit, MapPersonControl person)
    {
        for (int place = 0; place < Math.Min(limit, holders.Length); place++)
        {
            if (TryTake(place, person))
                return place;
        }

        return -1;
    }

    /// <summary>
    /// Gives the walker the place behind the last one booked and returns its index. It must not be full.
    /// </summary>
    public int Join(MapPersonControl person)
    {
        int place = Array.FindLastIndex(holders, static holder => holder != null) + 1;
        holders[place] = person;
        return place;
    }

    public void Free(int place, MapPersonControl person)
    {
        if (holders[place] == person)
            holders[place] = null;
    }

    /// <summary>Frees whatever the walker holds.</summary>
    public void Release(MapPersonControl person)
    {
        for (int place = 0; place < holders.Length; place++)
            Free(place, person);
    }
}
