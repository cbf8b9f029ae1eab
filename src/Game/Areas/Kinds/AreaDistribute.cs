using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>The distribution office. It opens a desk for each line whose first camp is built.</summary>
public sealed class AreaDistribute : AreaMultiQueue
{
    public override void Init(Factory factory)
    {
        base.Init(factory);
        EventManager.instance.AddListener<EventAreaUpdate>(OnEventMachineUpdate, Life);
    }

    public override void Refresh()
    {
        base.Refresh();
        GrowSlotsTo(Home.GetNextUnlockedArea(AreaID).Count);
        int desks = levelData.slots.Count;
        float workTime = AreaRows.Distribute(Data.FactoryLevel.Value).Speed * FactoryBoost.It.GetSpeedRate(AreaID);
        OpenStations(desks, workTime, DistributeUtil.GetIncomeOnce(Data, calc_boost: true));
        for (int i = 0; i < Queues.Count; i++)
            Queues[i].Object.Active = i < desks;
    }

    public override void OnClick() => UIManager.It.OpenWhenFree<AreaDistributeContent>();

    /// <summary>Chooses the least full line, at random in a tie.</summary>
    public override void Coming(int productId)
    {
        var emptiest = Queues.Take(Home.GetNextUnlockedArea(AreaID).Count)
            .Where(line => line.MaxCount > 0)
            .GroupBy(line => (float)line.CurCount / line.MaxCount)
            .MinBy(lines => lines.Key)
            ?.ToList();
        SendTo(emptiest?[Chance.Range(0, emptiest.Count)] ?? Queues.FirstOrDefault(), productId);
    }

    public override int ProductExit(int productId) => 0;

    public override bool ToNextArea(int productId) => false;

    /// <summary>How many wait at a desk, and how many may; both 0 for a desk that does not exist.</summary>
    public int GetLineHasCount(int index, out int hasCount, out int capcity)
    {
        var line = Queues.ElementAtOrDefault(index);
        (hasCount, capcity) = (line?.CurCount ?? 0, line?.MaxCount ?? 0);
        return hasCount;
    }

    private void OnEventMachineUpdate(EventAreaUpdate e)
    {
        if (e.type == UpdateAreaType.unlock)
            Refresh();
    }
}
