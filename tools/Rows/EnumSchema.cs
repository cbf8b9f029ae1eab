namespace Kelvory.Rows;

/// <summary>An enumeration that columns can have as their type.</summary>
public sealed record EnumSchema(string Name, string Summary, OrderedDictionary<string, int> Members);
