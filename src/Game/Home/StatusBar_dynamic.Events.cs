namespace Kelvory.Game.Home;

// What others tell the bar.
public sealed partial class StatusBar_dynamic
{
    /// <summary>A window that chooses the counters. One without it leaves them as they are.</summary>
    public interface IStatusBarShow
    {
        E_status_dynamic Status_show();
    }

    /// <summary>Shows these counters and hides the others.</summary>
    public sealed class Event_flush_statusBar_dynamic_show : BaseEvent
    {
        public E_status_dynamic flags;
    }

    /// <summary>A new value for one counter, such as the coins a minute that the factory announces.</summary>
    public sealed class Event_flush_statusBar_show_num : BaseEvent
    {
        /// <summary>The key of the counter.</summary>
        public string flag = "";

        public double showNum;

        /// <summary>Shown in place of the number, unless it is empty.</summary>
        public string? showStr;

        public float anim_time;
    }

    /// <summary>Lets the icon of a counter fly to it.</summary>
    public sealed class Event_fly_inventory_effect : BaseEvent
    {
        public IPlaced from = null!;
        public string key = "";
        public float duration;

        /// <summary>No more icons fly than this.</summary>
        public int count = int.MaxValue;
    }
}
