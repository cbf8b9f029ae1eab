namespace Kit;

/// <summary>Trees, barrels, animals and training gear of the home map.</summary>
public static class MapThings
{
    private static readonly Drawings things = new(Checkout.Source("maps/things.txt"), 4.5);

    public static IEnumerable<string> Names => things.Names;

    public static string Draw(string name, Era era) => things.Draw(name, era);
}
