using static Kelvory.Game.Ui.UIManager;

namespace Kelvory.Game.Battle.Field;

/// <summary>
/// Moves the view closer for the fight, and spreads the crowd into the room that the formation editor has left.
/// </summary>
internal static class FieldZoom
{
    /// <summary>The most at which the rear slots stay on the screen.</summary>
    private const float FightZoom = 1.3f;

    /// <summary>The most at which the slots stay between the horizon and the buttons.</summary>
    private const float FightSpread = 1.3f;

    /// <summary>Bars and arrows belong to a point of a figure, which lies about so far below its unit.</summary>
    private const float FigureBelowUnit = 35;

    private const float Seconds = 1.1f;

    /// <summary>The middle of the figures on all slots.</summary>
    private static readonly Vector2 Centre = BattleModel.FieldCentre - new Vector2(0, 80);

    /// <summary>How far from its position a unit is drawn. The ground is not spread.</summary>
    public static Vector2 ShiftOf(SceneObject unit) => LensOf(BattleLayer.person).ShiftAt(unit.Position);

    public static void MoveIn(Life battle) => Tweens.Number(0, 1, Seconds, Set).Ease(Ease.InOutQuad).During(battle);

    public static void Reset() => Set(0);

    private static Lens LensOf(BattleLayer layer) => It.GetBattleLayerRoot(layer).GetOrAdd<Lens>();

    private static void Set(float share)
    {
        float spread = float.Lerp(1, FightSpread, share);
        Aim(BattleLayer.ground, 1, Centre.Y);
        Aim(BattleLayer.person, spread, Centre.Y);
        Aim(BattleLayer.effect, spread, Centre.Y);
        Aim(BattleLayer.lifeBar, spread, Centre.Y - FigureBelowUnit);

        void Aim(BattleLayer layer, float layerSpread, float origin)
        {
            var lens = LensOf(layer);
            (lens.Zoom, lens.Centre) = (float.Lerp(1, FightZoom, share), Centre);
            (lens.Spread, lens.SpreadOrigin) = (layerSpread, origin);
        }
    }
}
