using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Records;

/// <summary>Named counters. One that was never counted reads 0.</summary>
/// <param name="areKept">Whether no counter is ever removed.</param>
public class StatsData(string saveKey, bool areKept = true)
{
    public SaveDictionary<string, long> Datas { get; } = new(saveKey)
    {
        Bounds = new(0),
        Lasting = areKept ? counters => counters.Keys : null,
    };

    public long Get(string key) => Datas[key];

    public void Set(string key, long value) => Datas[key] = value;

    public void Add(string key, long value = 1) => Set(key, long.CreateSaturating((Int128)Get(key) + value));
}
