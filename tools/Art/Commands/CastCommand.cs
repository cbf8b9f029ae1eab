using Kelvory.Art.Sheets;

namespace Kelvory.Art.Commands;

/// <summary>Draws the contact sheets of people, monsters, motions and effects.</summary>
public sealed class CastCommand : ICommand
{
    public string Name => "cast";

    public string Help => "draws sheets of all people, monsters, motions and effects";

    public bool Run(string folder, string[] arguments)
    {
        CastSheets.Save(folder);
        return true;
    }
}
