using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Lists;

/// <summary>
/// Base of a cell that reports clicks to its list. It draws its record in <see cref="UIBase.RefreshView"/>.
/// </summary>
public abstract class ClickableListItem : UIBase, LoopGridLayout.IListItem, IPointerHandler
{
    public LoopGridLayout? Context { get; private set; }

    public int Index { get; private set; }

    public object? Data { get; private set; }

    public PointerEventKind Handles => PointerEventKind.Click;

    public virtual void Init(SceneObject datacontent) => Context = datacontent.Get<LoopGridLayout>();

    public virtual void OnPointerClick(PointerEvent e) => Context?.OnItemClick?.Invoke(Index);

    public virtual void UpdateData(int index, object? _target)
    {
        (Index, Data) = (index, _target);
        RefreshView();
    }

    public void OnPointer(PointerEventKind kind, PointerEvent e) => OnPointerClick(e);
}
