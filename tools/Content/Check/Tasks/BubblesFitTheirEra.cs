namespace Kelvory.ContentTool.Check.Tasks;

/// <summary>The game finds the words of an era by their id.</summary>
public sealed class BubblesFitTheirEra : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (var bubble in content.Tables["BubbleData"])
        {
            faults.Require(bubble.Int("ID") == bubble.Int("BubbleID") + 1000 * bubble.Int("Age"), bubble,
                "ID must be BubbleID + 1000 x Age");
        }
    }
}
