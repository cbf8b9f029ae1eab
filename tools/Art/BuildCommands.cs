namespace Kit;

/// <summary>
/// Something that the kit can do when it is called by name. Every class that implements this is found.
/// </summary>
public interface ICommand
{
    string Name { get; }

    /// <summary>One line for the list of commands.</summary>
    string Help { get; }

    /// <param name="folder">Where results go.</param>
    /// <param name="arguments">What followed the name.</param>
    /// <returns>Whether all is well.</returns>
    bool Run(string folder, string[] arguments);
}

public sealed class CastCommand : ICommand
{
    public string Name => "cast";

    public string Help => "draws sheets of all people, monsters, motions and effects (after art)";

    public bool Run(string folder, string[] arguments)
    {
        CastSheets.Save(folder);
        return true;
    }
}

public sealed class StripCommand : ICommand
{
    public string Name => "strip";

    public string Help => "[zoom] figure[/skin]:Motion ...  shows ten moments of each, like fight_ss/Lv_02:Attack";

    public bool Run(string folder, string[] arguments)
    {
        bool zoomed = float.TryParse(arguments.FirstOrDefault(), out float zoom);
        var rows = arguments.Skip(zoomed ? 1 : 0).Select(Strips.Row);
        string art = Checkout.BuiltContent, file = Path.Combine(folder, "strip.png");
        Strips.Save(art, rows, 10, file, Strips.Man, zoomed ? zoom : .6f);
        return true;
    }
}
