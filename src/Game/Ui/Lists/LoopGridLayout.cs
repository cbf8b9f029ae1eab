using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Lists;

/// <summary>
/// Shows a list of any length with a page of cells and a few spare lines: what scrolls out at one end is used again at
/// the other. It sits on the content of a scroll view.
/// </summary>
public sealed partial class LoopGridLayout : UIBase
{
    private static readonly Comparison<ItemUI> ByIndex = (a, b) => a.Index.CompareTo(b.Index);

    public SceneObject CellPrefab = null!;

    private readonly Queue<ItemUI> CanUsePool = [];
    private readonly List<ItemUI> live = [];
    private IList m_Datas = Array.Empty<object>();
    private int currentShowFirstRow;
    private bool isRewound = true;

    /// <summary>Logic on the root of a cell. It may be given the same record repeatedly.</summary>
    public interface IListItem
    {
        /// <summary>Called once, when the cell is created; the object is the one that carries the list.</summary>
        void Init(SceneObject datacontent);

        void UpdateData(int index, object? _target);
    }

    /// <summary>For the cells to call with the index of their record.</summary>
    public Action<int>? OnItemClick { get; set; }

    /// <summary>The cells in use, in the order of their records.</summary>
    public IReadOnlyList<ItemUI> m_InstantiateItems => live;

    public int CurrentShowBeginIndex => colCount * currentShowFirstRow;

    public int CurrentShowEndIndex => CurrentShowBeginIndex + InstantiateCount - 1;

    /// <summary>Shows this list itself, not a copy, from its start.</summary>
    public void InitDatas(IList data)
    {
        Init();
        if (m_ScrollRect == null)
            return;
        (m_Datas, isRewound) = (data, false);
        RT.KillTweens();
        RT.Size = ContentSize(data.Count);
        m_ScrollRect.NormalizedPosition = Vector2.UnitY;
        currentShowFirstRow = 0;

        int wanted = Math.Min(data.Count, InstantiateCount);
        while (live.Count > wanted)
            Retire(live.Count - 1);
        for (int i = 0; i < wanted; i++)
            Place(i < live.Count ? live[i] : Enlist(), i);
        HideIdle();
    }

    /// <summary>
    /// Shows these records. The view stays where it is if it shows them already, in this order, and was not rewound.
    /// </summary>
    /// <returns>Whether the list has begun anew.</returns>
    public bool ShowDatas(IEnumerable records)
    {
        List<object> copy = [.. records.Cast<object>()];
        bool isNew = isRewound || !copy.SequenceEqual(m_Datas.Cast<object>());
        if (isNew)
            InitDatas(copy);
        else
            UpdateAllShow();
        return isNew;
    }

    /// <summary>Lets the next <see cref="ShowDatas"/> begin at the start of the list.</summary>
    public void Rewind() => isRewound = true;

    /// <summary>Shows the records again after they have changed. The view stays where it is.</summary>
    public void UpdateAllShow()
    {
        for (int i = 0; i < live.Count; i++)
            Bind(live[i], live[i].Index);
    }

    /// <summary>Shows one record again, if it is in or near the view.</summary>
    public void UpdateShow(int index)
    {
        if (!IndexIsshow(index) || index >= m_Datas.Count)
            return;
        if (PlaceOf(index) is >= 0 and var place)
        {
            Bind(live[place], index);
            return;
        }

        Place(Enlist(), index);
        live.Sort(ByIndex);
    }

    /// <summary>Removes the cell of a record and leaves a gap.</summary>
    public void DeleteShow(int index)
    {
        if (PlaceOf(index) is >= 0 and var place)
            Retire(place);
        HideIdle();
    }

    /// <summary>The cell of a record; false while it is too far from the view to have one.</summary>
    public bool TryGetItem(int index, [NotNullWhen(true)] out SceneObject? cell) =>
        (cell = PlaceOf(index) is >= 0 and var place ? live[place].GO : null) != null;

    public bool IndexIsshow(int index) => index >= CurrentShowBeginIndex && index <= CurrentShowEndIndex;

    /// <summary>Brings the line of a record to the start of the view, as far as the list goes.</summary>
    public void ShowIndexInScreen(int index, float lerpTime = 0)
    {
        if (m_ScrollRect == null)
            return;
        float way = Math.Min(Math.Max(0, index / colCount) * LineLength + m_Padding.Before(Along), MaxPrevPos);
        var target = RT.AnchoredPosition.With(Along, -way * dirFlag);
        m_ScrollRect.Stop();
        RT.KillTweens();
        if (lerpTime > 0)
        {
            RT.SlideTo(target, lerpTime).OnRealTime();
            return;
        }

        RT.AnchoredPosition = target;
        FollowView();
    }

    // In the late update, because that is when the view moves.
    protected override void OnLateUpdate() => FollowView();

    private void FollowView()
    {
        int first = m_ScrollRect == null ? 0 : FirstLineToKeep(m_Datas.Count);
        if (first == currentShowFirstRow)
            return;
        var (oldBegin, oldEnd) = (CurrentShowBeginIndex, CurrentShowEndIndex);
        currentShowFirstRow = first;
        for (int i = live.Count - 1; i >= 0; i--)
        {
            if (!IndexIsshow(live[i].Index))
                Retire(i);
        }

        for (int index = CurrentShowBeginIndex; index <= CurrentShowEndIndex && index < m_Datas.Count; index++)
        {
            if (index < oldBegin || index > oldEnd)
                Place(Enlist(), index);
        }

        HideIdle();
        live.Sort(ByIndex);
    }

    private int PlaceOf(int index) => live.FindIndex(cell => cell.Index == index);

    private ItemUI Enlist()
    {
        live.Add(CanUsePool.TryDequeue(out var cell) ? cell : cell = new ItemUI(CellPrefab, Object));
        return cell;
    }

    /// <summary>The cell stays shown until <see cref="HideIdle"/>: most are used again before that.</summary>
    private void Retire(int place)
    {
        CanUsePool.Enqueue(live[place]);
        live.RemoveAt(place);
    }

    private void HideIdle()
    {
        foreach (var cell in CanUsePool)
            cell.GO.Active = false;
    }

    private void Place(ItemUI cell, int index)
    {
        cell.GO.Name = $"item{index}";
        cell.RT.AnchoredPosition = getPosByIndex(index);
        Bind(cell, index);
    }

    private void Bind(ItemUI cell, int index)
    {
        // The caller's list may have got shorter since it was given.
        cell.GO.Active = index < m_Datas.Count;
        if (index < m_Datas.Count)
            cell.Bind(index, m_Datas[index]);
    }

    /// <summary>A cell and the record that it shows.</summary>
    public sealed class ItemUI
    {
        private readonly IListItem[] items;

        internal ItemUI(SceneObject template, SceneObject list)
        {
            GO = template.Copy(list);
            items = [.. GO.Components.OfType<IListItem>()];
            foreach (var item in items)
                item.Init(list);
        }

        public SceneObject GO { get; }

        public Box RT => GO.Box!;

        public int Index { get; private set; }

        internal void Bind(int index, object? record)
        {
            Index = index;
            foreach (var item in items)
                item.UpdateData(index, record);
        }
    }
}
