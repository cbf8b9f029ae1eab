/*
 * Asks the physics for colliders on one side's layer and maps them to their fighters' data. The
 * layer alone decides who is found; neither isDead nor isEnemy is read. InCircle halves a whole
 * number, so a diameter of 125 searches a radius of 62.
 */
using Kelvory.Engine.Physics;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Hits;

/// <summary>Finds the living units of one side within an area of the field.</summary>
internal static class Victims
{
    /// <summary>Nearest to the centre first.</summary>
    public static List<Fighter_data> InCircle(Vector2 centre, int diameter, bool enemies) =>
        UnitsOf(Overlaps.Circle(centre, diameter / 2, LayerOf(enemies)));

    /// <summary>Nearest to the source first.</summary>
    public static List<Fighter_data> InBox(Rect box, Vector2 source, bool enemies) =>
        UnitsOf(Overlaps.Box(box.Center, box.Size, LayerOf(enemies)).Order(new ColliderDistanceComparer(source)));

    private static int LayerOf(bool enemies) => enemies ? BattleView.s_enemy_layer : BattleView.s_self_layer;

    /// <summary>
    /// Keeps the colliders' order. One without a Fighter_control, or whose control has no data,
    /// becomes null and is dropped by OfType.
    /// </summary>
    private static List<Fighter_data> UnitsOf(IEnumerable<Collider> colliders) =>
        [.. colliders.Select(collider => collider.Object.Get<Fighter_control>()?.data).OfType<Fighter_data>()];

    private sealed class ColliderDistanceComparer(Vector2 targetPoint) : IComparer<Collider>
    {
        public int Compare(Collider? x, Collider? y) => Distance(x!).CompareTo(Distance(y!));

        /// <summary>
        /// Squared distances sort the same way as real ones.
        /// </summary>
        private float Distance(Collider collider) => Vector2.DistanceSquared(collider.Centre, targetPoint);
    }
}
