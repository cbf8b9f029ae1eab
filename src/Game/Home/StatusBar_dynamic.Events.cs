namespace Kelvory.Game.Home;

// The events that the bar subscribes to.
public sealed partial class StatusBar_dynamic
{
    /// <summary>Implemented by a window that chooses the counters. Other windows leave them unchanged.</summary>
    public interface IStatusBarShow
    {
        E_status_dynamic Status_show();
    }

    /// <summary>Shows these counters and hides the others.</summary>
    public sealed class Event_flush_statusBar_dynamic_show : BaseEvent
    {
        public E_status_dynamic flags;
    }

    /// <summary>A new value for one counter, such as the coins a minute that the base announces.</summary>
    public sealed class Event_flush_statusBar_show_num : BaseEvent
    {
        /// <summary>The key of the counter.</summary>
        public string flag = "";

        public double showNum;

        /// <summary>Shown in place of the number, unless it is empty.</summary>
        public string? showStr;

        public float anim_time;
    }

    /// <summary>Makes a counter's icon fly to it.</summary>
    public sealed class Event_fly_inventory_effect : BaseEvent
    {
        public IPlaced from = null!;
        public string key = "";
        public float duration;

        /// <summary>The maximum number of icons.</summary>
        public int count = int.MaxValue;
    }
}
