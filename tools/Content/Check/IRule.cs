namespace Kelvory.ContentTool.Check;

/// <summary>
/// One thing that must be true of the content. A class that implements this is found and run automatically.
/// </summary>
public interface IRule
{
    void Check(ContentSources content, Faults faults);
}
