using System.Collections;

namespace Kelvory.Game.Ui.Lists;

/// <summary>
/// One cell for each record, on a circle or an arc, and a light that runs round them as on a wheel of fortune.
/// </summary>
public sealed class RingLayout : Component
{
    private const int Rounds = 3;
    private const int RunningMilliseconds = 100;

    private static readonly int[] SpeedingUp = [300, 260, 220, 180, 140];
    private static readonly int[] SlowingDown = [100, 150, 200, 250, 300, 350, 400];

    public SceneObject CellPrefab = null!;

    /// <summary>The first and the last angle: 0 is straight up.</summary>
    public Vector2 AngleRange = new(-180, 180);

    public float Radius = 400;

    /// <summary>Turns each cell by its angle.</summary>
    public bool apply_rotation;

    private readonly Queue<LoopGridLayout.ItemUI> CanUsePool = [];
    private readonly List<LoopGridLayout.ItemUI> m_InstantiateItems = [];
    private IList m_Datas = Array.Empty<object>();

    /// <summary>Called for each new cell.</summary>
    public Action<LoopGridLayout.ItemUI>? AppendInitItemFunc { get; set; }

    /// <summary>Called for each cell that has been given a record.</summary>
    public Action<LoopGridLayout.ItemUI>? AppendUpdateItemFunc { get; set; }

    public int Count => m_Datas.Count;

    public void InitDatas(IList data)
    {
        m_Datas = data;
        foreach (var cell in Enumerable.Reverse(m_InstantiateItems))
        {
            cell.GO.Active = false;
            CanUsePool.Enqueue(cell);
        }

        m_InstantiateItems.Clear();
        for (int i = 0; i < Count; i++)
            AddCell(i);
    }

    public void UpdateShow(int index)
    {
        getItem(index).Bind(index, m_Datas[index]);
        AppendUpdateItemFunc?.Invoke(getItem(index));
    }

    public LoopGridLayout.ItemUI getItem(int index) => m_InstantiateItems[index];

    /// <summary>The position and the angle of a cell. On an arc the first and the last stand at its ends.</summary>
    public (Vector2 Position, float Rotation) GetTRS(int index)
    {
        float span = AngleRange.Y - AngleRange.X;
        float angle = AngleRange.X + span * index / Math.Max(1, span % 360 == 0 ? Count : Count - 1);
        var (sin, cos) = float.SinCosPi(angle / 180);
        return (new Vector2(-sin, cos) * Radius, angle);
    }

    /// <summary>Steps from cell to cell, faster, then slower, and ends on the target.</summary>
    public async Task RewardAnim(int target, Action<LoopGridLayout.ItemUI>? step)
    {
        if (m_InstantiateItems.Count is not (> 0 and var cells))
            return;
        int running = target + Rounds * cells - SpeedingUp.Length % cells - SlowingDown.Length;
        // A very small ring needs more rounds to have room for slowing down.
        while (running < 0)
            running += cells;
        int index = 0;
        step?.Invoke(getItem(index));
        foreach (int pause in SpeedingUp.Concat(Enumerable.Repeat(RunningMilliseconds, running)).Concat(SlowingDown))
        {
            await Wait.Seconds(pause / 1000.0, Clock.Real, Life);
            index = (index + 1) % cells;
            step?.Invoke(getItem(index));
        }
    }

    /// <summary>Destroys the cells in use.</summary>
    public void Clear()
    {
        foreach (var cell in m_InstantiateItems)
            cell.GO.DestroyNow();
        m_InstantiateItems.Clear();
    }

    private void AddCell(int index)
    {
        if (!CanUsePool.TryDequeue(out var cell))
        {
            cell = new LoopGridLayout.ItemUI(CellPrefab, Object);
            AppendInitItemFunc?.Invoke(cell);
        }

        var (place, angle) = GetTRS(index);
        (cell.GO.Name, cell.GO.LocalPosition, cell.GO.Active) = ($"item{index}", place, true);
        if (apply_rotation)
            cell.GO.LocalRotation = angle;
        m_InstantiateItems.Add(cell);
        UpdateShow(index);
    }
}
