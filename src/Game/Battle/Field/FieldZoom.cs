using static Kelvory.Game.Ui.UIManager;

namespace Kelvory.Game.Battle.Field;

/// <summary>
/// Moves the view closer for the fight, and spreads the crowd into the room that the formation editor has left. The
/// shift depends on the position and the side, so that whatever belongs to a fighter stays with him.
/// </summary>
internal static class FieldZoom
{
    /// <summary>The most at which the rear slots stay on the screen.</summary>
    private const float FightZoom = 1.3f;

    /// <summary>The most at which the slots stay between the horizon and the buttons.</summary>
    private const float HeightSpread = 1.3f;

    /// <summary>
    /// The two sides meet in the middle, in a column as wide as two heroes. There they are drawn this much further
    /// apart across: enough to tell them apart, and not so far that blows seem to miss.
    /// </summary>
    private const float MeleeSpread = 1.5f;

    /// <summary>
    /// Besides, each side is drawn this much nearer to its rear, since some fighters stand among their opponents.
    /// </summary>
    private const float SideStep = 12;

    /// <summary>Across, the spread ends this far from the middle, where the shooters stand.</summary>
    private const float SpreadReach = 330;

    /// <summary>The melee, with all whom it draws in, ends this far from the middle.</summary>
    private const float MeleeReach = 200;

    private const float Aside = 60;

    /// <summary>Bars and arrows belong to a point of a figure, which lies about so far below its unit.</summary>
    private const float FigureBelowUnit = 35;

    private const float Seconds = 1.1f;

    /// <summary>The middle of the figures on all slots.</summary>
    private static readonly Vector2 Centre = BattleModel.FieldCentre - new Vector2(0, 80);

    /// <summary>How far from its position a unit is drawn. The ground is not spread.</summary>
    public static Vector2 ShiftOf(SceneObject unit) => LensOf(BattleLayer.person).ShiftOf(unit);

    /// <summary>
    /// How far to the right a number or an icon over a fighter belongs. In the melee it lies towards the rear of his
    /// side, since straight above him it would cover the face of the next fighter.
    /// </summary>
    public static float AsideOf(Vector2 fighter, bool isEnemy) =>
        Math.Abs(fighter.X - Centre.X) > MeleeReach ? 0 : isEnemy ? Aside : -Aside;

    public static void MoveIn(Life battle) => Tweens.Number(0, 1, Seconds, Set).Ease(Ease.InOutQuad).During(battle);

    public static void Reset() => Set(0);

    private static Lens LensOf(BattleLayer layer) => It.GetBattleLayerRoot(layer).GetOrAdd<Lens>();

    private static void Set(float share)
    {
        Aim(BattleLayer.ground, null);
        Aim(BattleLayer.person, one => share * Spread(one, Centre));
        Aim(BattleLayer.effect, one => share * Spread(one, Centre));
        Aim(BattleLayer.lifeBar, one => share * Spread(one, Centre - new Vector2(0, FigureBelowUnit)));

        void Aim(BattleLayer layer, Func<SceneObject, Vector2>? shift)
        {
            var lens = LensOf(layer);
            (lens.Zoom, lens.Centre, lens.Shift) = (float.Lerp(1, FightZoom, share), Centre, shift);
        }
    }

    /// <summary>The whole shift. It never swaps two fighters of one side.</summary>
    /// <param name="one">A fighter, or what is shown for him. Its physics layer tells the side.</param>
    /// <param name="centre">The position that stays in place.</param>
    private static Vector2 Spread(SceneObject one, Vector2 centre)
    {
        var distance = one.Position - centre;
        float nearness = MathF.Pow(Math.Max(0, 1 - MathF.Pow(distance.X / SpreadReach, 2)), 2);
        float step = one.Layer switch
        {
            BattleView.s_self_layer => -SideStep,
            BattleView.s_enemy_layer => SideStep,
            _ => 0,
        };
        return new Vector2(((MeleeSpread - 1) * distance.X + step) * nearness, (HeightSpread - 1) * distance.Y);
    }
}
