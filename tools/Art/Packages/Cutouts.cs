namespace Kelvory.Art.Packages;

/// <summary>The cut-outs of one atlas. Equal drawings are kept once.</summary>
/// <param name="Name">The beginning of their sprites' names.</param>
public sealed record Cutouts(string Name)
{
    private readonly Dictionary<string, string> names = [];

    public IEnumerable<(string Name, string Drawing)> All => names.Select(pair => (pair.Value, pair.Key));

    /// <summary>Adds a drawing and returns the name of its sprite.</summary>
    public string Keep(string slot, string drawing)
    {
        if (!names.TryGetValue(drawing, out string? name))
            names[drawing] = name = $"{Name}_{slot}_{names.Count}";
        return name;
    }
}
