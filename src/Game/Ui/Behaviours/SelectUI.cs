namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Steps through numbers or texts with a minus and a plus button.</summary>
public sealed class SelectUI : UIBase
{
    public Button subBtn = null!;
    public Button addBtn = null!;
    public Label descT = null!;
    public SelectType selectType = SelectType.SelectIndex;

    /// <summary>Whether it wraps around. If not, the button is hidden at the end of the range.</summary>
    public bool canLoop = true;

    public int index;
    public List<string> custom_desc = ["None"];
    public int max_count = 99;

    public event Action<int>? onValueChanged;

    public enum SelectType
    {
        /// <summary>The numbers from 0 to below <see cref="max_count"/>.</summary>
        Count,

        /// <summary>The texts of <see cref="custom_desc"/>.</summary>
        SelectIndex,
    }

    public void Set(int index)
    {
        this.index = index;
        Change(0);
    }

    public void Change(int step)
    {
        int size = selectType == SelectType.Count ? max_count : custom_desc.Count;
        index += step;
        if (canLoop)
            index += index < 0 ? size : index >= size ? -size : 0;
        index = Math.Clamp(index, 0, Math.Max(0, size - 1));
        if (!canLoop)
            (subBtn.Object.Active, addBtn.Object.Active) = (index > 0, index < size - 1);
        descT.Text = selectType == SelectType.Count ? $"{index}" : custom_desc.ElementAtOrDefault(index) ?? "";
        Failures.Raise(onValueChanged, index);
    }

    protected override void OnStart()
    {
        subBtn.Clicked += () => Change(-1);
        addBtn.Clicked += () => Change(1);
    }
}
