using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;

namespace Kelvory.Art.Costumes;

/// <summary>Hair. It fills the hat slot; long hair hangs behind the head.</summary>
public static partial class Wardrobe
{
    public static Part HairWild(string c) => new("hat", new Ink()
        .Shape("""
            M-46,-20C-60,-34 -58,-48 -50,-56C-60,-70 -50,-80 -40,-80C-42,-96 -26,-100 -18,-94
            C-12,-110 6,-108 10,-99C20,-110 36,-104 36,-94C52,-94 60,-78 55,-66C60,-58 58,-48 54,-44
            C48,-48 44,-54 42,-62C36,-52 28,-52 22,-62C16,-50 6,-50 0,-62C-6,-50 -14,-48 -22,-54
            C-22,-46 -24,-40 -30,-36C-28,-24 -36,-16 -46,-20Z
            """, c)
        .Stroke("M-30,-70Q-24,-82 -10,-85", 4, Tone.Light(c, 1.3)));

    public static Part HairBowl(string c) => new("hat", new Ink()
        .Shape("""
            M-47,-22C-54,-62 -36,-97 6,-97C48,-97 62,-66 56,-42C50,-46 46,-52 44,-60C40,-52 32,-50 27,-62
            C20,-50 8,-48 4,-61C-2,-48 -12,-46 -20,-54C-22,-44 -24,-38 -28,-32C-30,-22 -40,-16 -47,-22Z
            """, c)
        .Stroke("M-34,-62Q-26,-82 -6,-87", 4.5, Tone.Light(c, 1.3)));

    public static Part HairLong(string c) => new("hair_back", new Ink()
        .Shape("M-44,-60C-66,-40 -62,10 -54,34C-40,42 -18,36 -8,26L30,26C48,20 54,-10 50,-50Z", c));

    public static Part HairFringe(string c) => new("hat", new Ink()
        .Shape("""
            M-46,-10C-58,-58 -38,-97 6,-97C46,-97 62,-66 55,-34C50,-42 44,-52 36,-66C24,-54 0,-50 -16,-54
            C-24,-48 -26,-38 -28,-28C-30,-16 -38,-8 -46,-10Z
            """, c)
        .Stroke("M-34,-62Q-26,-82 -6,-87", 4.5, Tone.Light(c, 1.4)));
}
