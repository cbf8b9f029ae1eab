using Kelvory.Game.Areas;
using Kelvory.Game.Rewards;

namespace Kelvory.Game.BaseMap.Orders;

// The records. The names of their fields are keys of the saved game.
public static partial class IndentCore
{
    public enum IndentState
    {
        None = 0,
        CanReceive = 1,
        Property = 2,
        Battling = 3,
        Timeout = 4,
        Finished = 5,
    }

    public enum IndentQuality
    {
        None = 0,
        Easy = 1,
        Normal = 2,
        Diff = 3,
    }

    /// <summary>Why the offers were drawn again.</summary>
    public enum IndentRefreshType
    {
        Auto = 0,
        Jewel = 1,
        Ads = 2,
    }

    /// <summary>This many soldiers of one line and tier.</summary>
    public struct IndentRequire
    {
        /// <summary>None stands for any line.</summary>
        public SoldierType require_product_type;

        /// <summary>The training tier, 1 to 4.</summary>
        public int require_level;

        public SoldierPropertyType require_product_property_type;
        public int require_product_property_value;
        public int require_num;

        /// <summary>How many have been delivered.</summary>
        public int completeNum;
    }

    /// <summary>One order.</summary>
    public sealed class Indent
    {
        /// <summary>The home level of the row that it was drawn from; 0 for an order of the tutorial.</summary>
        public int indentID;

        public IndentQuality diff;
        public List<IndentRequire> requires = [];
        public List<RewardSystem.RewardData> rewards = [];

        /// <summary>Seconds allowed from its acceptance; 0 for no limit.</summary>
        public long limit_finish_time;

        public long receive_time;
        public string head_ui = "";
        public bool refused;

        /// <summary>It can only be accepted by watching an advert.</summary>
        public bool useAd;

        public bool useDiscount;
        public string indentNameKey = "";
        public string indentDescKey = "";
    }

    public sealed class IndentSaveData
    {
        public IndentState state;

        /// <summary>Which of the offers has been accepted.</summary>
        public int currentIndent;

        /// <summary>When the first offers appear, or when the running expedition ends.</summary>
        public long next_indent_time;

        /// <summary>The three offers. They stay when one is accepted.</summary>
        public List<Indent> indents = [];
    }

    /// <summary>An order has been paid. Sent through <c>GameApp</c>, before the new offers are drawn.</summary>
    public sealed class Event_IndentReward
    {
        public required Indent indent;
    }
}
