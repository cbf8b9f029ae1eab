using Kelvory.Art.Rigging;

namespace Kelvory.Art.Characters;

/// <summary>Everybody in the game, by name. The lists stand in the files beside this one.</summary>
public static partial class Cast
{
    public static IEnumerable<Actor> Everybody =>
        [.. All, .. Heroes, .. Monsters, .. Townsfolk, .. Customers.Select(c => c.Look), .. Machines];

    public static Actor Find(string name) =>
        Everybody.FirstOrDefault(a => a.Name == name) ?? throw new ArgumentException($"nobody is called {name}");

    private static Actor Dress(string name, string hold, string nape, IEnumerable<Part> body, params Part[] clothes) =>
        new(name, hold, [.. body, .. clothes]) { Nape = nape };
}
