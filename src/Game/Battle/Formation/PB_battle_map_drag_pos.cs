using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Battle.Formation;

/// <summary>Marks a slot on the field: one of the player's five, or one of the enemy's.</summary>
public sealed class PB_battle_map_drag_pos : Component
{
    public const int FirstEnemyIndex = 10;

    /// <summary>0 to 4 for the player's slots, 10 to 14 for the enemy's.</summary>
    public int posIndex;

    [Optional, Node("Image")] private SceneObject? frame = null;
    [Optional, Node("lock")] private SceneObject? padlock = null;
    [Optional] private SceneObject? aimed = null;
    [Optional] private Label? unlock_txt = null;

    public bool IsOwn => posIndex < FirstEnemyIndex;

    /// <summary>Whether the slot is open.</summary>
    public bool _unlock { get; private set; }

    /// <summary>Opens the slot, or shows its lock with the home level that it needs.</summary>
    public void SetUnlock(int needStar)
    {
        _unlock = SaveMgr.It.mainFactory.FactoryLevel.Value >= needStar;
        frame?.Active = _unlock;
        padlock?.Active = !_unlock;
        unlock_txt?.Text = $"{needStar}";
    }

    /// <summary>An open slot shows its frame while nobody stands on it.</summary>
    public void ShowFrame(bool isEmpty)
    {
        if (frame == null)
            Log.Error($"{posIndex}没有Image");
        else
            frame.Active = _unlock && isEmpty;
    }

    /// <summary>Lights up while a dragged figure would land here.</summary>
    public void ShowAimed(bool isAimed) => aimed?.Active = isAimed;

    /// <summary>A figure was dropped at this position.</summary>
    public sealed class Event_check_person_near : BaseEvent
    {
        public Vector2 dragPos;
        public int personId;
    }

    /// <summary>Slots were filled or emptied.</summary>
    public sealed class Event_flush_rect_showOrHide : BaseEvent;
}
