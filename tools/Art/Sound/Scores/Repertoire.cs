using Kelvory.Art.Sound.Music;
using Kelvory.Art.Sound.Noises;

namespace Kelvory.Art.Sound.Scores;

/// <summary>All sounds of the game.</summary>
public static class Repertoire
{
    public static IReadOnlyList<Sfx> Effects() =>
    [
        .. EffectScores.Interface(), .. EffectScores.Rewards(), .. EffectScores.Base(),
        .. EffectScores.Battle(), .. EffectScores.Stings(),
    ];

    public static IReadOnlyList<Song> Songs() =>
    [
        BaseTheme.StoneAge(), BaseTheme.MiddleAges(), BaseTheme.Today(),
        MapTheme.StageSelection(), BattleTheme.Battle(), BossTheme.Boss(),
    ];
}
