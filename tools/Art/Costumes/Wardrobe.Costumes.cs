using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Costume hats.</summary>
public static partial class Wardrobe
{
    public static Part TuskHat(string fur) => new("hat", new Ink()
        .Shape("""
            M-48,-18C-64,-60 -48,-112 6,-114C60,-112 72,-66 56,-40L46,-54L36,-46L26,-58L14,-48L2,-58L-10,-48
            L-22,-56L-28,-34C-32,-20 -42,-10 -48,-18Z
            """, fur)
        .Shape("M-40,-72C-66,-74 -84,-96 -76,-126C-68,-104 -52,-96 -30,-96Z", Bone)
        .Shape("M52,-74C76,-76 92,-98 84,-126C78,-106 62,-98 40,-98Z", Bone)
        .Stroke("M-20,-100Q-14,-90 -18,-80M4,-104Q8,-94 4,-82M28,-102Q30,-92 26,-82", 4, Tone.Shade(fur, 1.6)));

    public static Part Tiara(string hair) => new("hat", new Ink()
        .Raw(HairFringe(hair).Draw)
        .Shape("M-16,-78L-10,-104L4,-92L16,-116L28,-92L42,-104L46,-78Q16,-90 -16,-78Z", Gold)
        .Mark(Oval(16, -92, 5, 6), Red));

    public static Part WizardHat(string c, string band) => new("hat", new Ink()
        .Shape("M-34,-66C-26,-110 -30,-140 -54,-160C-14,-172 34,-130 48,-66Z", c)
        .Shape("""
            M-74,-52C-60,-74 -30,-80 8,-80C46,-80 76,-72 84,-52C60,-62 36,-66 8,-66C-24,-66 -50,-62 -74,-52Z
            """, c)
        .Shape("M-33,-74C-20,-84 32,-84 47,-74L49,-64C24,-72 -14,-72 -36,-64Z", band, 4)
        .Mark(Star(2, -112, 12), Gold)
        .Mark(Star(22, -92, 6), Gold));

    public static Part PirateHat(string c) => new("hat", new Ink()
        .Raw(HairBowl("#3f3040").Draw)
        .Shape("""
            M-72,-58C-74,-86 -50,-90 -38,-92C-20,-134 38,-134 52,-92C66,-90 86,-84 84,-58C56,-70 -44,-70 -72,-58
            Z
            """, c)
        .Stroke("M-64,-66C-40,-78 52,-78 76,-66", 4.5, Gold)
        .Shape("M-6,-98C-6,-118 26,-118 26,-98C26,-92 22,-90 20,-84H0C-2,-90 -6,-92 -6,-98Z", White, 4)
        .Mark(Oval(3, -99, 4, 4.5), Tone.Line)
        .Mark(Oval(17, -99, 4, 4.5), Tone.Line));

    public static Part EyePatch() => new("face", new Ink()
        .Stroke("M-34,-58L46,-26", 4)
        .Mark("M22,-42Q36,-46 46,-36Q46,-20 34,-20Q22,-22 22,-42Z", Tone.Line));

    public static Part OfficerCap(string c, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-58,-84C-52,-112 -20,-116 6,-118C36,-116 66,-110 70,-84L52,-66C24,-74 -16,-74 -42,-62Z", c)
        .Shape("M-45,-66C-18,-82 30,-82 54,-70L56,-58C30,-68 -18,-66 -45,-52Z", Red, 4)
        .Shape("M-4,-62C20,-70 46,-66 66,-50C44,-50 18,-50 -6,-54Z", Dark, 4)
        .Shape(Star(14, -94, 14), Gold, 4));

    public static Part Shades() => new("face", new Ink()
        .Shape("M-8,-42H18L16,-26Q5,-18 -6,-26Z", Dark, 4)
        .Shape("M23,-42H46L44,-27Q34,-18 25,-27Z", Dark, 4)
        .Stroke("M-34,-40L-8,-39M18,-38H23", 5)
        .Stroke("M-2,-36L4,-30M29,-36L34,-31", 3.5, "#8fe0ff"));

    public static Part NinjaMask(string c, string band) => new("hat", new Ink()
        .Shape("""
            M-47,-14C-56,-66 -34,-102 6,-102C46,-102 62,-70 56,-38C56,-10 36,8 6,8C-22,8 -40,0 -47,-14Z
            M-16,-46C-22,-34 -18,-18 -8,-16H44C52,-20 52,-40 46,-46C30,-52 0,-52 -16,-46Z
            """, c)
        .Shape("M-50,-60C-30,-78 40,-80 58,-64L57,-50C34,-66 -22,-62 -48,-46Z", band, 4)
        .Shape("""
            M-48,-54C-66,-62 -78,-52 -90,-56C-86,-44 -72,-38 -64,-42C-74,-34 -80,-30 -84,-20
            C-66,-20 -52,-34 -46,-46Z
            """, band, 4)
        .Shape(Rect(2, -76, 30, 18, 4), Steel, 4));
}
