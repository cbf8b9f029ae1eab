namespace Kelvory.Game.Ui.Properties;

/// <summary>
/// A list of values with their names. A window clears it and shows each value again; the rows are kept.
/// </summary>
public sealed class PropertyItemContent : UIBase
{
    [Node(".")] public SceneObject itemContent = null!;
    public PropertyItemUI itemPrefab = null!;

    private readonly List<PropertyItemUI> items = [];

    /// <summary>Adds a row at the end.</summary>
    public PropertyItemUI Show(string name, string value, Sprite? sprite = null)
    {
        var row = items.Find(static one => !one.Object.Active);
        if (row == null)
            items.Add(row = itemPrefab.Copy(itemContent));
        row.Object.MoveToFront();
        row.Show(name, value, sprite);
        return row;
    }

    public void Clear() => items.ForEach(static row => row.Hide());

    /// <summary>One of the rows that are shown, counted from 0.</summary>
    public PropertyItemUI? GetItem(int index) => items.Where(row => row.Object.Active).ElementAtOrDefault(index);
}
