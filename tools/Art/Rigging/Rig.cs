using System.Text;

namespace Kelvory.Art.Rigging;

/// <summary>Puts cut-outs onto a skeleton and returns one drawing.</summary>
public static class Rig
{
    public static string Compose(IEnumerable<Part> parts, Dictionary<string, Turn>? pose = null, bool shadow = true)
    {
        var bySlot = parts.ToLookup(p => p.Slot);
        var skeleton = Skeleton.Of(bySlot.Select(g => g.Key));
        var places = skeleton.Place(pose ?? []);
        var svg = new StringBuilder();
        if (shadow)
            svg.Append(skeleton.Shadow).Append('\n');
        foreach (var slot in skeleton.Slots)
        {
            foreach (var part in bySlot[slot.Name])
            {
                string matrix = places[slot.Bone].Shifted(slot.X, slot.Y).ToString();
                svg.Append($"<g id='{slot.Name}' transform='matrix({matrix})'>\n{part.Draw}</g>\n");
            }
        }

        return svg.ToString();
    }
}
