namespace Kelvory.ContentTool;

/// <summary>Something that the tool does when it is called by name.</summary>
public interface ICommand
{
    string Name { get; }

    /// <summary>Its arguments and what it does, in one line.</summary>
    string Help { get; }

    /// <summary>Runs with what followed the name and gives the exit status: 0 when all is well.</summary>
    int Run(string[] arguments);
}
