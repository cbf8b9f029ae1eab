namespace Kelvory.Rows;

/// <summary>The columns of one table.</summary>
public sealed record TableSchema(string Name, string Summary, List<Column> Columns)
{
    /// <summary>The column by which rows are looked up; none for a table that is only walked.</summary>
    public Column? Key => Columns.Find(column => column.Holds == "key");

    public Column? Find(string column) => Columns.Find(candidate => candidate.Name == column);
}
