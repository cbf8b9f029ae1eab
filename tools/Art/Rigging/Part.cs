using Kelvory.Art.Drawing;

namespace Kelvory.Art.Rigging;

/// <summary>One cut-out: the slot it fills and its drawing around the joint of the slot's bone.</summary>
public record Part(string Slot, string Draw)
{
    public Part(string slot, Ink drawing) : this(slot, drawing.ToString())
    {
    }

    /// <summary>Other drawings for the same slot, by look ("blink", "hurt"), which animations ask for.</summary>
    public IReadOnlyDictionary<string, string> Looks { get; init; } = new Dictionary<string, string>();
}
