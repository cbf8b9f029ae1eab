namespace Kelvory.Game.Config;

/// <summary>
/// All design data: for each table a list of its rows in file order, and for most a dictionary by key. The lists and
/// dictionaries are generated from the schema. After loading, nobody writes to them or to a row.
/// </summary>
public sealed partial class Table
{
    private readonly Dictionary<string, ITableRows> byName;

    public Table() => byName = AllRows().ToDictionary(rows => rows.Name);

    private interface ITableRows
    {
        string Name { get; }

        int Count { get; }

        bool WasRead { get; }

        void Read(TableReader reader);

        void Index();

        void Clear();
    }

    /// <summary>The tables that were in no file. An empty table is not missing.</summary>
    public IEnumerable<string> Missing => byName.Values.Where(rows => !rows.WasRead).Select(rows => rows.Name);

    /// <summary>Appends the rows of a table file; tables of unknown names are skipped.</summary>
    public void Deserialize(TableReader reader)
    {
        ITableRows? rows = null;
        try
        {
            reader.ReadHeader();
            while (reader.ReadTag(out uint tag))
            {
                if (tag != TableReader.TableTag)
                    continue;
                if (byName.TryGetValue(reader.ReadString(), out rows))
                    rows.Read(reader);
                else
                    reader.SkipFiled(tag);
                rows = null;
            }
        }
        catch (InvalidDataException damage)
        {
            string row = rows == null ? "" : $", in row {rows.Count + 1} of {rows.Name}";
            throw new InvalidDataException($"{damage.Message} at byte {reader.Position}{row}", damage);
        }
    }

    /// <summary>Fills the dictionary of one table, or of all; of two rows with one key the later wins.</summary>
    public void IndexData(string tabName = "")
    {
        foreach (var rows in byName.Values.Where(rows => tabName.Length == 0 || rows.Name == tabName))
            rows.Index();
    }

    public void ResetData()
    {
        foreach (var rows in byName.Values)
            rows.Clear();
    }

    private static TableRows<TRow> Listed<TRow>(List<TRow> list)
        where TRow : ITableSerializable, new() => new(list, null, null);

    private static TableRows<TRow> Indexed<TRow, TKey>(
        List<TRow> list, Dictionary<TKey, TRow> index, Func<TRow, TKey> keyOf)
        where TRow : ITableSerializable, new()
        where TKey : notnull => new(list, row => index[keyOf(row)] = row, index.Clear);

    private sealed class TableRows<TRow>(List<TRow> list, Action<TRow>? addToIndex, Action? clearIndex) : ITableRows
        where TRow : ITableSerializable, new()
    {
        public string Name => typeof(TRow).Name;

        public int Count => list.Count;

        public bool WasRead { get; private set; }

        public void Read(TableReader reader)
        {
            reader.ReadStruct(list);
            WasRead = true;
        }

        public void Index()
        {
            if (addToIndex != null)
                list.ForEach(addToIndex);
        }

        public void Clear()
        {
            list.Clear();
            WasRead = false;
            clearIndex?.Invoke();
        }
    }
}
