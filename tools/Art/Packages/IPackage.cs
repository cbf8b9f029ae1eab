namespace Kelvory.Art.Packages;

/// <summary>Pictures that the game shows together, and which are therefore drawn and packed together.</summary>
public interface IPackage
{
    string Name { get; }

    /// <summary>The folders of "content" that the drawings read.</summary>
    IEnumerable<string> Sources { get; }

    /// <summary>Draws everything into a folder that is laid out like the built content.</summary>
    void Write(string folder);
}
