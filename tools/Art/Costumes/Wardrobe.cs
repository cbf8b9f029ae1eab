using Kelvory.Art.Drawing;
using Kelvory.Art.Motions;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>
/// The wardrobe: every method draws one cut-out around its joint, and a figure is a list of them. This file holds the
/// bare figure; what it wears and carries lies in the files beside it.
/// </summary>
public static partial class Wardrobe
{
    public static Part Head(string skin = Skin) => new("head", new Ink()
        .Shape(Oval(-37, -31, 9, 11), skin)
        .Shape("M-41,-38C-41,-70 -22,-86 6,-86C34,-86 52,-68 52,-38C52,-13 34,3 6,3C-24,3 -41,-13 -41,-38Z", skin));

    /// <summary>Seen from behind: hair instead of a face.</summary>
    public static Part Nape(string hair) => new("face", new Ink()
        .Shape("M-40,-60C-44,-20 -34,2 -4,2C24,2 42,-6 46,-30L50,-62Z", hair)
        .Stroke("M-18,-14Q-16,-6 -10,-2M6,-14Q6,-6 8,-1M28,-16Q26,-8 22,-4", 3.5, Tone.Shade(hair, 1.5)));

    public static Part Leg(bool far, string trouser, string shoe) => new(far ? "leg_far" : "leg_near", new Ink()
        .Shape(Rect(-9.5, -8, 19, 32, 7), trouser)
        .Shape("M-11,22C-11,16 9,16 12,20C21,22 22,36 16,36H-8C-12,36 -11,28 -11,22Z", shoe));

    public static Part Hand(bool far, string skin = Skin) =>
        new(far ? "hand_far" : "hand_near", new Ink().Shape(Oval(0, 3, 10.5, 10), skin));

    public static Part Arm(bool far, string sleeve, string? cuff = null)
    {
        var arm = new Ink().Shape(
            far ? "M-7,-6C2,-12 12,-5 12,6L11,24H-7Z" : "M7,-6C-2,-12 -12,-5 -12,6L-11,24H7Z", sleeve);
        if (cuff != null)
            arm.Shape(Rect(far ? -9 : -13, 14, 22, 10, 4), cuff, 4);
        return new(far ? "arm_far" : "arm_near", arm);
    }

    /// <summary>Legs, arms, hands and head in one go.</summary>
    public static IEnumerable<Part> Base(
        string skin, string sleeve, string trouser, string shoe, string? cuff = null, string? glove = null) =>
    [
        Leg(far: true, trouser, shoe), Leg(far: false, trouser, shoe),
        Arm(far: true, sleeve, cuff), Hand(far: true, glove ?? skin),
        Head(skin),
        Arm(far: false, sleeve, cuff), Hand(far: false, glove ?? skin),
    ];

    /// <summary>How a line holds its arms while it stands.</summary>
    public static Dictionary<string, Turn> Hold(string line) => Holds.Stance(line);

    /// <summary>Still poses for drawings that show a figure without playing it.</summary>
    public static (string name, Dictionary<string, Turn> pose)[] Keys(string line) => Holds.Stills(line);
}
