namespace Kelvory.Game.Config;

/// <summary>Loads the design data at start-up and keeps it.</summary>
public sealed class TableManager : SingleTon<TableManager>
{
    public const string Address = "tabledata";

    /// <summary>Tables never change, so the games of one process (tests, simulations) share one loaded copy.</summary>
    private static (string Folder, Table Table)? lastRead;

    private Table? loaded;

    public Table table
    {
        get => loaded ?? throw new InvalidOperationException("The tables are not loaded yet");
        set => loaded = value;
    }

    public bool IsLoaded => loaded != null;

    /// <exception cref="DamagedContentException">The table file is missing or damaged; nothing is loaded.</exception>
    public void InitAllTable()
    {
        if (lastRead?.Folder != Assets.Folder)
            lastRead = (Assets.Folder, Read());
        loaded = lastRead!.Value.Table;
    }

    /// <summary>Reads the table file into new, unshared tables.</summary>
    /// <inheritdoc cref="InitAllTable"/>
    public static Table Read()
    {
        try
        {
            var table = new Table();
            byte[] data = Assets.ReadBytes(Address) ?? throw new FileNotFoundException("The file is missing");
            table.Deserialize(new TableReader(data));
            // A file that is truncated between two tables reads without an error.
            if (table.Missing.FirstOrDefault() is { } missing)
                throw new InvalidDataException($"The table {missing} is missing");
            table.IndexData();
            return table;
        }
        catch (Exception failure) when (failure is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Log.Error($"{Address}: {failure.Message}", failure);
            throw new DamagedContentException(failure);
        }
    }
}
