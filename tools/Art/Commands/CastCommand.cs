using Kelvory.Art.Sheets;

namespace Kelvory.Art.Commands;

/// <summary>Draws the contact sheets of heroes, monsters, people and portraits.</summary>
public sealed class CastCommand : ICommand
{
    public string Name => "cast";

    public string Help => "draws sheets of all heroes, monsters, people and portraits";

    public bool Run(string folder, string[] arguments)
    {
        CastSheets.Save(folder);
        return true;
    }
}
