namespace Kelvory.ContentTool.Check;

/// <summary>Something wrong in the content, and its location.</summary>
/// <param name="File">From the root of the checkout.</param>
public sealed record Fault(string File, int Line, string Message, string Rule)
{
    /// <summary>In the form in which compilers report, so that editors jump to the place.</summary>
    public override string ToString() => $"{File}({Line}): {Message} [{Rule}]";
}
