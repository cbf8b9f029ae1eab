using Kelvory.Engine.Storage;

namespace Kelvory.Game.Managers.Exploration;

// What is saved. Times are seconds of the game clock.
public sealed partial class ExplorationSystem
{
    /// <summary>The kinds of points.</summary>
    public enum ExTy
    {
        /// <summary>Gathering, which always succeeds.</summary>
        NotBattle = 1,
        Battle = 2,
        Boss = 9,
    }

    /// <summary>The camp, its map and its teams.</summary>
    public sealed class Data
    {
        public int lv = 1;
        public int exp;

        /// <summary>Only kept.</summary>
        public long endTime;

        /// <summary>The last restock; 0 before the first.</summary>
        public long lastRefreshTime;

        public long lastEnargyAddTime;
        public int point_id_index;
        public int work_id_index;
        public List<Point> points = [];

        /// <summary>The teams that are out, or back and not yet received.</summary>
        public List<Working> workings = [];
    }

    /// <summary>A place on the map to which a team can be sent.</summary>
    public sealed class Point
    {
        private const int Reach = 2000;

        public int id;
        public string nameKey = "";

        /// <summary>The station on which it stands.</summary>
        public int p_index;

        /// <summary>The station's position, from the camp.</summary>
        [Bounds(-Reach, Reach)] public float x;

        [Bounds(-Reach, Reach)] public float y;

        /// <summary>The power that is sure to win; 0 when none is needed.</summary>
        public int needForce;

        public int needTeamNum;

        /// <summary>Seconds one way.</summary>
        public int needTime;

        /// <summary>Its row of <c>ExplorationTask</c>.</summary>
        public int cfgId;

        public long createTime;

        /// <summary>Seconds that it stays without a team; 0 for ever.</summary>
        public long limitTime;
    }

    /// <summary>A team that was sent to a point. <see cref="March"/> says where it is.</summary>
    public sealed class Working
    {
        public int id;

        /// <summary>Sent in the extra slot that an advert opens.</summary>
        public bool useAD;

        /// <summary>The departure. Calling back and speeding up move it.</summary>
        public long startTime;

        /// <summary>Seconds one way.</summary>
        public long onceTime;

        /// <summary>Only kept.</summary>
        public int state;

        public int targetId;

        /// <summary>The player called it back.</summary>
        public bool isCancle;

        /// <summary>It has turned for home.</summary>
        public bool isBack;

        public bool isWin;

        /// <summary>It has arrived at home.</summary>
        public bool isMailed;

        public List<int> instructorIds = [];
    }
}
