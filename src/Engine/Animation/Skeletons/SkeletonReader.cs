/*
 * Builds a SkeletonData from the parsed JSON. The constructor looks up the figure's skeleton and
 * keeps its bones and slots; Read then makes the skins, each of which names a hold that supplies
 * its stance and motions. The order of bones and slots in the JSON becomes their numbering, and
 * the arrays of stances, tracks and pictures follow it, so they must all be built from these same
 * two lists.
 */
using System.Numerics;
using System.Text.Json;
using Kelvory.Engine.Tween;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>
/// Reads one figure of figures.json. There y goes down and angles go clockwise; both are turned here, once.
/// </summary>
internal sealed class SkeletonReader
{
    private static readonly Vector2 Upwards = new(1, -1);

    /// <summary>
    /// Skins whose holds name the same motion share one instance through this.
    /// </summary>
    private readonly Dictionary<string, Motion> motions = [];
    private readonly JsonElement book;
    private readonly JsonElement figure;
    private readonly List<JsonElement> bones;
    private readonly SkeletonData.Slot[] slots;

    public SkeletonReader(JsonElement book, JsonElement figure)
    {
        (this.book, this.figure) = (book, figure);
        var skeleton = book.GetProperty("skeletons").GetProperty(Text(figure.GetProperty("skeleton")));
        // Must be filled before the slots, whose bone names are looked up in it.
        bones = [.. skeleton.GetProperty("bones").EnumerateArray()];
        slots = [.. skeleton.GetProperty("slots").EnumerateArray()
            .Select(slot => new SkeletonData.Slot(Text(slot[0]), Bone(slot[1]), Pair(slot, 2) * Upwards))];
    }

    public SkeletonData Read(string name)
    {
        var points = figure.GetProperty("points").EnumerateObject()
            .ToDictionary(point => point.Name, point => Pair(point.Value, 0) * Upwards);
        // A point "top" at [0, -120] gives a Height of 120; without one it is null.
        return new()
        {
            Name = name,
            Size = figure.GetProperty("size").GetSingle(),
            Points = points,
            Skins = [.. figure.GetProperty("skins").EnumerateObject().Select(ReadSkin)],
            Parents = [.. bones.Select(bone => Bone(bone[1]))],
            Slots = slots,
            Height = points.TryGetValue("top", out var top) ? top.Y : null,
        };
    }

    private Skin ReadSkin(JsonProperty skin)
    {
        // A picture's name is its slot, then optionally a dot and a variant: "head.blink" is
        // variant "blink" of slot "head", plain "head" the usual picture. The lookup keeps the
        // order, and Skin.Picture takes the first match.
        var hold = book.GetProperty("holds").GetProperty(Text(skin.Value.GetProperty("hold")));
        // The skin's own pictures come first and so hide common ones of the same name.
        var pictures = skin.Value.GetProperty("pictures").EnumerateObject()
            .Concat(book.GetProperty("common").EnumerateObject())
            .Select(picture => (Name: picture.Name.Split('.', 2), Sprite: Text(picture.Value)))
            .ToLookup(one => one.Name[0], one => new Skin.Cutout(one.Name.ElementAtOrDefault(1) ?? "", one.Sprite));
        return new Skin(skin.Name,
            [.. bones.Select(bone => ReadStance(bone, Member(hold.GetProperty("stance"), Text(bone[0]))))],
            hold.GetProperty("motions").EnumerateObject().ToDictionary(one => one.Name, one => Motion(Text(one.Value))),
            [.. slots.Select(slot => pictures[slot.Name].ToArray())]);
    }

    /// <summary>
    /// The stance holds turn, x, y and two scale factors, its place being an offset from the bone's
    /// own: (3, -20) and (1, 2) make (4, 18) after the flip. Scales have no direction and stay as
    /// they are.
    /// </summary>
    private static BonePose ReadStance(JsonElement bone, JsonElement? stance) => stance is { } numbers
        ? new((Pair(bone, 2) + Pair(numbers, 1)) * Upwards, -numbers[0].GetSingle(), Pair(numbers, 3))
        : new(Pair(bone, 2) * Upwards, 0, Vector2.One);

    private Motion Motion(string name)
    {
        if (motions.TryGetValue(name, out var known))
            return known;
        var motion = book.GetProperty("motions").GetProperty(name);
        var tracks = motion.GetProperty("tracks");
        // A bone without tracks still gets an entry, of nulls, because Motion finds tracks by bone
        // number.
        return motions[name] = new Motion(motion.GetProperty("length").GetSingle(),
            ReadCues(motion.GetProperty("events")),
            [.. bones.Select(bone => Member(tracks, Text(bone[0]))).Select(own => new Motion.BoneTracks(
                ReadTrack(own, "move", key => Pair(key, 1) * Upwards),
                ReadTrack(own, "turn", key => new(-key[1].GetSingle())),
                ReadTrack(own, "size", key => Pair(key, 1))))],
            [.. slots.Select(slot => Member(tracks, slot.Name)).Select(own => new Motion.SlotTracks(
                ReadTrack(own, "fade", key => new(key[1].GetSingle())),
                ReadCues(Member(own, "look"))))]);
    }

    /// <summary>
    /// Keys are not sorted here: Track.At needs at least one, in ascending time.
    /// </summary>
    private static Track? ReadTrack(JsonElement? tracks, string kind, Func<JsonElement, Vector2> value) =>
        Member(tracks, kind) is { } keys
            ? new([.. keys.EnumerateArray().Select(key => new Track.Key(key[0].GetSingle(), value(key), EaseOf(key)))])
            : null;

    /// <summary>
    /// The sort is stable, so cues of equal time keep their order in the file.
    /// </summary>
    private static Cue[] ReadCues(JsonElement? list) => list is { } cues
        ? [.. cues.EnumerateArray().Select(cue => new Cue(cue[0].GetSingle(), Text(cue[1]))).OrderBy(cue => cue.Time)]
        : [];

    /// <summary>
    /// The ease is a key's last element. If that is a number, as in [0.5, 30], its text "30"
    /// matches no name and InOutSine applies.
    /// </summary>
    private static Ease? EaseOf(JsonElement key) => key[key.GetArrayLength() - 1].ToString() switch
    {
        "line" => Ease.Linear,
        "in" => Ease.InQuad,
        "out" => Ease.OutQuad,
        "over" => Ease.OutBack,
        "jump" => null,
        _ => Ease.InOutSine,
    };

    /// <summary>
    /// Gives -1 for a null or unknown name, which is how a root gets its parent index.
    /// </summary>
    private int Bone(JsonElement name) => bones.FindIndex(bone => Text(bone[0]) == name.GetString());

    private static JsonElement? Member(JsonElement? of, string name) =>
        of is { } record && record.TryGetProperty(name, out var member) ? member : null;

    private static Vector2 Pair(JsonElement list, int first) =>
        new(list[first].GetSingle(), list[first + 1].GetSingle());

    private static string Text(JsonElement text) => text.GetString()!;
}
