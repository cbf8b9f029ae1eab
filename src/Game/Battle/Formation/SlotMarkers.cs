namespace Kelvory.Game.Battle.Formation;

/// <summary>The markers of the player's slots, in slot order.</summary>
public sealed class SlotMarkers(IEnumerable<PB_battle_map_drag_pos> all)
{
    private const float DropRadius = 120;

    private readonly PB_battle_map_drag_pos[] own = [.. all.Where(one => one.IsOwn).OrderBy(one => one.posIndex)];

    public Vector2 PositionOf(int slot) => own[slot].Object.Position;

    /// <summary>The open slot on which a figure dropped here lands; null if none is near enough.</summary>
    public PB_battle_map_drag_pos? NearestOpen(Vector2 position)
    {
        PB_battle_map_drag_pos? nearest = null;
        float least = DropRadius;
        foreach (var marker in own)
        {
            float distance = Vector2.Distance(marker.Object.Position, position);
            if (marker._unlock && distance < least)
                (nearest, least) = (marker, distance);
        }

        return nearest;
    }

    /// <summary>Locks the slots that the home level has not opened. A slot without an entry is hidden.</summary>
    public void ShowLocks(Dictionary<int, int> unlockLevels)
    {
        foreach (var marker in own)
        {
            marker.SetUnlock(unlockLevels.GetValueOrDefault(marker.posIndex, int.MaxValue));
            marker.Object.Active = unlockLevels.ContainsKey(marker.posIndex);
        }
    }

    public void ShowFrames(List<int> formation)
    {
        foreach (var marker in own)
            marker.ShowFrame(formation[marker.posIndex] == FightSystem.EmptySlot);
    }

    public void ShowAimed(PB_battle_map_drag_pos? aimed)
    {
        foreach (var marker in own)
            marker.ShowAimed(marker == aimed);
    }
}
