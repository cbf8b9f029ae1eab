namespace Kelvory.Game.Config;

/// <summary>A row that can fill itself from the table file.</summary>
public interface ITableSerializable
{
    void Deserialize(TableReader reader);
}
