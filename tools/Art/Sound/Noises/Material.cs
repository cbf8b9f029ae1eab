namespace Kelvory.Art.Sound.Noises;

/// <summary>How a struck thing rings: its tones as multiples of the lowest, each with strength and decay.</summary>
/// <param name="Knock">Strength of the short noise of the blow itself.</param>
public sealed record Material(double[] Ratios, double[] Levels, double[] Decays, double Knock)
{
    public static readonly Material Wood = new([1, 2.57, 4.95, 8.2], [1, .34, .12, .04], [.036, .018, .01, .005], .10);
    public static readonly Material Bar = new([1, 3.93, 9.6], [1, .22, .06], [.16, .05, .015], .05);
    public static readonly Material Bell = new([1, 2.76, 5.4, 8.93], [1, .4, .18, .05], [.5, .26, .12, .05], .02);
    public static readonly Material Coin = new([1, 1.34, 1.93, 2.71], [.8, 1, .6, .3], [.07, .11, .06, .04], .05);
    public static readonly Material Steel = new([1, 1.48, 2.11, 2.93], [1, .8, .7, .4], [.07, .06, .05, .03], .5);
    public static readonly Material Plate = new([1, 1.66, 2.42, 3.7], [1, .6, .35, .2], [.09, .06, .04, .02], .4);
    public static readonly Material Skin = new([1, 1.59, 2.14, 2.65], [1, .5, .25, .12], [.055, .035, .025, .015], .3);
}
