using System.Globalization;
using System.Text.Json;
using Kelvory.Art.Motions;
using SkiaSharp;

namespace Kelvory.Art.Sheets;

/// <summary>
/// Plays figures from the files that the build writes, and from nothing else: so the sheets show what
/// the game gets. Angles are degrees clockwise, y goes down, times are seconds.
/// </summary>
public sealed class RigPlayer
{
    private readonly JsonElement book;
    private readonly Dictionary<string, (SKImage Page, SKRect From, float X, float Y)> pictures = [];
    private readonly float scale;

    /// <param name="folder">Holds figures.json and the atlas "world".</param>
    public RigPlayer(string folder)
    {
        book = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(folder, "figures.json"))).RootElement;
        scale = book.GetProperty("scale").GetSingle();
        var pages = new Dictionary<string, SKImage>();
        foreach (string line in File.ReadLines(Path.Combine(folder, "atlases/world.tsv")).Skip(1))
        {
            string[] cell = line.Split('\t');
            if (!pages.TryGetValue(cell[1], out var page))
                pages[cell[1]] = page = SKImage.FromEncodedData(Path.Combine(folder, $"atlases/world_{cell[1]}.png"))
                    .ToRasterImage(true);
            float[] n = [.. cell.Skip(2).Select(c => float.Parse(c, CultureInfo.InvariantCulture))];
            pictures[cell[0]] = (page, SKRect.Create(n[0], n[1], n[2], n[3]), n[4], n[5]);
        }
    }

    public IEnumerable<string> Figures => book.GetProperty("figures").EnumerateObject().Select(f => f.Name);

    public IEnumerable<string> Skins(string figure) => FigureOf(figure).GetProperty("skins").EnumerateObject()
        .Select(s => s.Name);

    public IEnumerable<string> Motions(string figure, string skin) =>
        HoldOf(figure, skin).GetProperty("motions").EnumerateObject().Select(m => m.Name);

    public double Length(string figure, string skin, string motion) =>
        MotionOf(figure, skin, motion).GetProperty("length").GetDouble();

    public IEnumerable<(double Time, string Name)> Events(string figure, string skin, string motion) =>
        MotionOf(figure, skin, motion).GetProperty("events").EnumerateArray()
            .Select(e => (e[0].GetDouble(), e[1].GetString()!));

    /// <summary>Draws one moment of a motion with the ground between the feet at 0,0.</summary>
    public void Draw(SKCanvas canvas, string figure, string skin, string motion, double time)
    {
        var hold = HoldOf(figure, skin);
        var skeleton = book.GetProperty("skeletons").GetProperty(FigureOf(figure).GetProperty("skeleton").GetString()!);
        var own = FigureOf(figure).GetProperty("skins").GetProperty(skin).GetProperty("pictures");
        var state = new Moment(MotionOf(figure, skin, motion), time);
        var places = new Dictionary<string, SKMatrix>();
        foreach (var bone in skeleton.GetProperty("bones").EnumerateArray())
        {
            string name = bone[0].GetString()!;
            var local = Local(bone, state.Turn(name, hold.GetProperty("stance")));
            string? parent = bone[1].GetString();
            places[name] = parent == null ? local : places[parent].PreConcat(local);
        }

        foreach (var slot in skeleton.GetProperty("slots").EnumerateArray())
        {
            string name = slot[0].GetString()!, look = state.Look(name);
            string? picture = Find(own, name, look);
            if (picture == null || state.Fade(name) <= 0)
                continue;
            var (page, from, x, y) = pictures[picture];
            var place = places[slot[1].GetString()!].PreConcat(
                SKMatrix.CreateTranslation(slot[2].GetSingle(), slot[3].GetSingle()));
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * state.Fade(name))) };
            canvas.Save();
            canvas.Concat(place);
            canvas.DrawImage(page, from,
                SKRect.Create(-x / scale, -y / scale, from.Width / scale, from.Height / scale),
                new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), paint);
            canvas.Restore();
        }
    }

    /// <summary>A look that neither the skin nor the common pictures have changes nothing.</summary>
    private string? Find(JsonElement own, string slot, string look)
    {
        foreach (string name in look == "" ? [slot] : new[] { $"{slot}.{look}", slot })
        {
            if (own.TryGetProperty(name, out var picture) || book.GetProperty("common")
                .TryGetProperty(name, out picture))
                return picture.GetString();
        }

        return null;
    }

    private JsonElement FigureOf(string name) => book.GetProperty("figures").GetProperty(name);

    private JsonElement HoldOf(string figure, string skin) =>
        book.GetProperty("holds")
            .GetProperty(FigureOf(figure).GetProperty("skins").GetProperty(skin).GetProperty("hold").GetString()!);

    private JsonElement MotionOf(string figure, string skin, string motion) =>
        book.GetProperty("motions")
            .GetProperty(HoldOf(figure, skin).GetProperty("motions").GetProperty(motion).GetString()!);

    private static SKMatrix Local(JsonElement bone, float[] turn)
    {
        var place = SKMatrix.CreateTranslation(bone[2].GetSingle() + turn[1], bone[3].GetSingle() + turn[2]);
        return place.PreConcat(SKMatrix.CreateRotationDegrees(turn[0]))
            .PreConcat(SKMatrix.CreateScale(turn[3], turn[4]));
    }

    /// <summary>A motion at one moment.</summary>
    private sealed class Moment(JsonElement motion, double time)
    {
        /// <summary>Angle, x, y, width and height of a bone: its stance and what the motion adds.</summary>
        public float[] Turn(string bone, JsonElement stance)
        {
            float[] turn = stance.TryGetProperty(bone, out var rest)
                ? [.. rest.EnumerateArray().Select(v => v.GetSingle())]
                : [0, 0, 0, 1, 1];
            if (Track(bone, "turn") is { } angle)
                turn[0] += At(angle, 1);
            if (Track(bone, "move") is { } move)
                (turn[1], turn[2]) = (turn[1] + At(move, 1), turn[2] + At(move, 2));
            if (Track(bone, "size") is { } size)
                (turn[3], turn[4]) = (turn[3] * At(size, 1), turn[4] * At(size, 2));
            return turn;
        }

        public float Fade(string slot) => Track(slot, "fade") is { } fade ? At(fade, 1) : 1;

        public string Look(string slot) => Track(slot, "look") is { } looks
            ? looks.EnumerateArray().Last(k => k[0].GetDouble() <= time + 1e-6)[1].GetString()!
            : "";

        private JsonElement? Track(string target, string kind) =>
            motion.GetProperty("tracks")
                .TryGetProperty(target, out var kinds) && kinds.TryGetProperty(kind, out var keys)
                ? keys
                : null;

        private float At(JsonElement keys, int value)
        {
            int next = 0, count = keys.GetArrayLength();
            while (next < count && keys[next][0].GetDouble() <= time)
                next++;
            if (next == 0 || next == count)
                return keys[next == 0 ? 0 : count - 1][value].GetSingle();
            var (from, to) = (keys[next - 1], keys[next]);
            double start = from[0].GetDouble(), t = (time - start) / (to[0].GetDouble() - start);
            var last = to[to.GetArrayLength() - 1];
            string ease = last.ValueKind == JsonValueKind.String ? last.GetString()! : "soft";
            float a = from[value].GetSingle(), b = to[value].GetSingle();
            return (float)(a + (b - a) * Motion.Ease(ease, t));
        }
    }
}
