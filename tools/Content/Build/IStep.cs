namespace Kelvory.ContentTool.Build;

/// <summary>One step of the content build. It runs only when its sources have changed.</summary>
public interface IStep
{
    /// <summary>Unique among the steps; it names the step's stamp.</summary>
    string Name { get; }

    /// <summary>
    /// The files and folders that the result depends on, from the root of the repository: data, and the code that
    /// decides a format.
    /// </summary>
    IEnumerable<string> Sources { get; }

    /// <summary>Whatever else the result depends on, as a text that changes with it.</summary>
    string Version => "";

    /// <summary>Writes all its files. An <see cref="InvalidDataException"/> reports a faulty source.</summary>
    /// <param name="root">The root of the repository.</param>
    /// <param name="output">An empty folder that stands for the built content.</param>
    void Run(string root, string output);
}
