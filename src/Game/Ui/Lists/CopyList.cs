namespace Kelvory.Game.Ui.Lists;

/// <summary>Shows a short list with copies of a hidden template. The copies are its siblings and are reused.</summary>
public sealed class CopyList<T>(T template)
    where T : Component
{
    private readonly List<T> copies = [];

    /// <summary>The copies that are in use, in the order of their records.</summary>
    public IEnumerable<T> Shown => copies.Where(copy => copy.Object.Active);

    /// <summary>Shows one copy for each record and hides the rest.</summary>
    public void Show<TRecord>(IEnumerable<TRecord> records, Action<T, TRecord> fill)
    {
        int used = 0;
        foreach (var record in records)
        {
            if (used == copies.Count)
                copies.Add(template.Copy(template.Object.Parent));
            var copy = copies[used++];
            copy.Object.Active = true;
            fill(copy, record);
        }

        for (; used < copies.Count; used++)
            copies[used].Object.Active = false;
    }
}
