using static Kelvory.Game.Ui.UIManager;

namespace Kelvory.Game.Battle.Field;

/// <summary>Moves the view closer for the fight, which needs less of the screen than the formation editor.</summary>
internal sealed class FieldZoom
{
    /// <summary>The most at which the rear slots stay on the screen.</summary>
    private const float FightZoom = 1.3f;

    private const float Seconds = 1.1f;

    /// <summary>The middle of the figures on all slots.</summary>
    private static readonly Vector2 Centre = BattleModel.FieldCentre - new Vector2(0, 80);

    private readonly Lens[] lenses =
    [
        .. new[] { BattleLayer.ground, BattleLayer.person, BattleLayer.lifeBar, BattleLayer.effect }
            .Select(layer => It.GetBattleLayerRoot(layer).GetOrAdd<Lens>()),
    ];

    public void MoveIn(Life battle) => Tweens.Number(1, FightZoom, Seconds, Set).Ease(Ease.InOutQuad).During(battle);

    public void Reset() => Set(1);

    private void Set(float zoom)
    {
        foreach (var lens in lenses)
            (lens.Zoom, lens.Centre) = (zoom, Centre);
    }
}
