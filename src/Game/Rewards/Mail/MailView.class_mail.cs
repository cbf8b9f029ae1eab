using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Mail;

public sealed partial class MailView
{
    /// <summary>One mail, as it is stored.</summary>
    public sealed class class_mail
    {
        /// <summary>Its row in the table of mails.</summary>
        public int id;

        /// <summary>When it expires, by the game clock.</summary>
        public DateTime deleteDay;

        /// <summary>Its reward has been collected, or it has none.</summary>
        public bool getAward;

        public bool read;

        /// <summary>Its reward text; empty to use the row's.</summary>
        public string specialAwardStr = "";

        /// <summary>A line below the rewards.</summary>
        public string desAwardStr = "";

        // What fills the placeholders of the description.
        public string param0 = "";
        public string param1 = "";
        public string param2 = "";

        private bool isFaultLogged;

        private GameMailData? Row => TableManager.It.table.GameMailDataByMailID.GetValueOrDefault(id);

        /// <summary>The reward text of this mail, or else that of its row.</summary>
        public string GetAwardStr() => string.IsNullOrEmpty(specialAwardStr) ? Row?.MailInfo ?? "" : specialAwardStr;

        /// <summary>Its rewards without any unknown item; null if their text cannot be read.</summary>
        public List<RewardSystem.RewardData>? ReadRewards()
        {
            try
            {
                var rewards = RewardSystem.ParseArray(GetAwardStr());
                if (rewards.RemoveAll(reward => !TableManager.It.table.ItemDataByID.ContainsKey(reward.ID)) > 0)
                    LogFault($"names an unknown item: {GetAwardStr()}");
                return rewards;
            }
            catch (Exception failure) when (failure is FormatException or OverflowException)
            {
                LogFault($"has rewards that cannot be read: {GetAwardStr()}");
                return null;
            }
        }

        /// <summary>Its title, translated. A mail of an unknown kind is logged and gets a plain one.</summary>
        public string Title()
        {
            if (Row == null)
                LogFault("has no row");
            return LanguageConfig.Get(Row?.MailTitle ?? "主页_邮件");
        }

        public string Description() => Row is { } row ? LanguageConfig.Format(row.MailDec, param0, param1, param2) : "";

        /// <summary>Whole days until it expires.</summary>
        public int DaysLeft() => (deleteDay - GameApp.GetUtility<TimeUtility>().GetRealTimeDate()).Days;

        /// <summary>Grants its rewards unless they have been collected or cannot be read.</summary>
        /// <returns>What was granted.</returns>
        public List<RewardSystem.RewardData> Collect()
        {
            if (getAward || ReadRewards() is not { } rewards)
                return [];
            getAward = true;
            return GameApp.GetSystem<RewardSystem>().AddReward(rewards);
        }

        /// <summary>Lets a finished mail expire at the coming midnight, if its row asks for that.</summary>
        public void CheckNeedDeleteNextDay()
        {
            if (read && getAward && Row?.MailDelNextDay == 1)
                deleteDay = GameApp.GetUtility<TimeUtility>().GetRealTimeDate().Date.AddDays(2);
        }

        // Logged once, however often the mailbox is drawn.
        private void LogFault(string fault)
        {
            if (!isFaultLogged)
                Log.Error($"The mail {id} {fault}.");
            isFaultLogged = true;
        }
    }
}
