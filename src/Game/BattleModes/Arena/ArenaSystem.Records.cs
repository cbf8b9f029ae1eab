using Kelvory.Engine.Storage;
using Kelvory.Game.BattleModes.Arena.Rules;

namespace Kelvory.Game.BattleModes.Arena;

// The saved league. The names of the fields are its keys; times are seconds of the game clock.
public sealed partial class ArenaSystem
{
    /// <summary>One league week.</summary>
    public sealed class Data
    {
        /// <summary>The era in which the league was created.</summary>
        public int group;

        /// <summary>The last second of the last day that was played.</summary>
        public long last_refresh_time;

        public int my_last_score;

        /// <summary>The power of the player's defence at the last change of day.</summary>
        public int my_last_power;

        public long end_time;
        public int rewarded_score_step_index;
        public int today_ad_use_count;

        /// <summary>The ranking: all entries, the highest score first.</summary>
        public List<ItemData> items = [];

        public List<int> today_challenged = [];

        /// <summary>Whether there are fights that the player has not looked at.</summary>
        public bool record_red_point;

        /// <summary>The player's latest fights, the oldest first.</summary>
        public List<RecordData> records = [];

        public int shop_refresh_count;

        /// <summary>The goods on offer in the order of their slots, with how often each was bought.</summary>
        public Dictionary<int, int> shop_buy_data = [];

        /// <summary>The rival of the fight under way; 0 if there is none.</summary>
        public int challege_team_id;

        /// <summary>The five rivals on offer.</summary>
        public List<int> last_challege_teams = [];

        internal int MyPosition => items.FindIndex(static entry => entry.is_self);

        internal ItemData Me => items[MyPosition];

        internal long SecondsLeft => Math.Max(0, end_time - Time.Ticks);

        /// <summary>Plays the days that have begun since the last call, up to the end of the league.</summary>
        /// <param name="isFirst">True for the days before the league was created: no attacks and no mails.</param>
        public void AutoRefresh(bool isFirst)
        {
            // A league never lasts longer than a week, whatever a damaged record says.
            last_refresh_time = Math.Max(last_refresh_time, end_time - 8 * TimeSpan.SecondsPerDay);
            long days = Time.Day(Math.Min(Time.Ticks, end_time)) - Time.Day(last_refresh_time);
            if (days < 1)
                return;
            last_refresh_time += days * TimeSpan.SecondsPerDay;
            for (int day = 0; day < days; day++)
                LeagueDay.OnDayChanged(this, isFirst);
            Sort();
        }

        public void AddMyScore(int score)
        {
            Me.score += score;
            Sort();
        }

        internal void Sort() => items.Sort(static (one, other) => other.score.CompareTo(one.score));
    }

    /// <summary>An entry of the ranking: a rival or the player.</summary>
    public sealed class ItemData
    {
        public int id;
        public bool is_self;

        /// <summary>The row of <c>RobotBaseData</c> with a rival's name and head.</summary>
        public int robotId;

        [Bounds(int.MinValue)] public int score;

        /// <summary>A rival's band of strength, from 1 (the strongest) to 5.</summary>
        public int group;

        public int instructorGroupId;
        public int instructorSkillLevel;

        /// <summary>The chance of a critical hit.</summary>
        public float enemyCir;

        public List<ManagerData> managers = [];
    }

    /// <summary>A hero of an entry, with soldiers. Of the player's heroes only the id is stored.</summary>
    public record struct ManagerData(
        int id, int hp, int atk, int soldierID, int soldierCount, int soldierAtk, int soldierHp, int power);

    /// <summary>A fight in which the player took part.</summary>
    /// <param name="id1">The challenger.</param>
    /// <param name="id2">The defender.</param>
    /// <param name="isWin">Whether the challenger won.</param>
    /// <param name="scoreChange">What the player gained; negative for a loss.</param>
    /// <param name="time">When it was settled.</param>
    public sealed record RecordData(
        int id1, int id2, bool isWin, [property: Bounds(int.MinValue)] int scoreChange, long time);
}
