namespace Kelvory.Art.Sound.Noises;

/// <summary>A family of effects that must fit each other.</summary>
/// <param name="Loudness">Of the loudest 400 ms, in LUFS.</param>
/// <param name="Room">How much of a small room is heard, 0 to 1.</param>
/// <param name="Longest">Seconds; what is longer fades out.</param>
public sealed record SfxKind(string Name, double Loudness, double Room, double Longest)
{
    public static readonly SfxKind Interface = new("interface", -27, .05, .5);
    public static readonly SfxKind Reward = new("reward", -21, .22, 3.8);
    public static readonly SfxKind Base = new("base", -23, .15, 2.5);
    public static readonly SfxKind Battle = new("battle", -26, .03, .9);
    public static readonly SfxKind Sting = new("sting", -17, .2, 7);
}
