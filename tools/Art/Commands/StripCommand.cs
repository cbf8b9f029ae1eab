using Kelvory.Art.Sheets;

namespace Kelvory.Art.Commands;

/// <summary>Shows the moments of motions side by side.</summary>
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
