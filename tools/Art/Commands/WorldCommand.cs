using Kelvory.Art.Sheets;

namespace Kelvory.Art.Commands;

/// <summary>Draws the contact sheets of houses, scenery, icons, window parts and scenes.</summary>
public sealed class WorldCommand : ICommand
{
    public string Name => "world";

    public string Help => "draws sheets of the houses, scenery, icons, window parts and scenes";

    public bool Run(string folder, string[] arguments)
    {
        WorldSheets.Save(folder);
        return true;
    }
}
