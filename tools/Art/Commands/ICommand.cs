namespace Kelvory.Art.Commands;

/// <summary>Something that the kit does when it is called by name.</summary>
public interface ICommand
{
    string Name { get; }

    /// <summary>One line for the list of commands.</summary>
    string Help { get; }

    /// <param name="folder">Where results go.</param>
    /// <param name="arguments">What followed the name.</param>
    /// <returns>Whether it succeeded.</returns>
    bool Run(string folder, string[] arguments);
}
