namespace Kelvory.Game.Activities.OrderEvent;

// The records. The names of their fields are keys of the saved game.
public sealed partial class IndentActiveSystem
{
    /// <summary>One event. Its times are seconds of the game clock.</summary>
    public sealed class Data
    {
        /// <summary>The time up to which the rivals' scores have grown.</summary>
        public long last_refresh_time;

        /// <summary>The player's score when they last grew.</summary>
        public int my_last_score;

        public long start_time;
        public long end_time;

        /// <summary>The event is over and its rank has been paid by mail.</summary>
        public bool is_mail;

        /// <summary>How many milestones, counted from the first, have been claimed without a gap.</summary>
        public int rewarded_score_step_index;

        /// <summary>The claimed milestones, by their column Index.</summary>
        public List<int> rewarded_task_ids = [];

        /// <summary>The board, highest score first.</summary>
        public List<ItemData> items = [];

        /// <summary>By package id. Packages that come again each day are counted in the day's statistics.</summary>
        public Dictionary<int, int> package_buy_counts = [];

        /// <summary>The player's position on the board, from 0.</summary>
        public int MyIndex() => items.FindIndex(static entry => entry.is_self);

        public int MyScore() => items.Find(static entry => entry.is_self)?.score ?? 0;

        public void AddMyScore(int score)
        {
            items.Find(static entry => entry.is_self)?.Add(score);
            Sort();
        }

        /// <summary>Lets the rivals score for the time since they last did.</summary>
        public void AutoAddRobotScore()
        {
            long until = Math.Min(end_time, Time.Ticks);
            if (RivalScores.PaceAfter(until - last_refresh_time) is not { } pace)
                return;
            int gain = MyScore() - my_last_score;
            foreach (var rival in items.Where(entry => !entry.is_self))
                rival.Add(RivalScores.Draw(rival.group, gain, pace));
            (my_last_score, last_refresh_time) = (MyScore(), until);
            Sort();
        }

        // A stable sort: whoever reached a score first stays ahead.
        private void Sort() => items = [.. items.OrderByDescending(entry => entry.score)];
    }

    /// <summary>One line of the board.</summary>
    public sealed class ItemData
    {
        public bool is_self;

        /// <summary>The rival's row in RobotBaseData; 0 for the player.</summary>
        public int robotId;

        public int score;

        /// <summary>How keen the rival is, from 1 (most) to 3; 0 for the player.</summary>
        public int group;

        internal void Add(int points) => score = int.CreateSaturating((long)score + points);
    }
}
