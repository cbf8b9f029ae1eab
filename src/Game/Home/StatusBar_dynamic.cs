namespace Kelvory.Game.Home;

/// <summary>The bar of resources at the top of the screen.</summary>
public sealed class StatusBar_dynamic
{
    /// <summary>A reward is to fly to one of its counters.</summary>
    public sealed class Event_fly_inventory_effect : BaseEvent
    {
        public SceneObject from = null!;
        public string key = "";
        public float duration;
    }

    /// <summary>The factory's coins a minute, announced about once a second.</summary>
    public sealed class Event_flush_statusBar_show_num : BaseEvent
    {
        /// <summary>The entry of the bar that shows it.</summary>
        public string flag = "";

        public double showNum;
        public string? showStr;
        public float anim_time;
    }
}
