using Kelvory.Game.Config;

namespace Kelvory.Game.Rewards.Mail;

/// <summary>The mailbox.</summary>
public sealed class MailView
{
    /// <summary>One mail, as it is stored.</summary>
    public sealed class class_mail
    {
        /// <summary>Its row in the table of mails.</summary>
        public int id;

        /// <summary>When it expires, in the device's local time.</summary>
        public DateTime deleteDay;

        /// <summary>Its reward has been collected, or it has none.</summary>
        public bool getAward;

        public bool read;

        /// <summary>Its reward text; empty for that of the row.</summary>
        public string specialAwardStr = "";

        /// <summary>A line below the rewards.</summary>
        public string desAwardStr = "";

        // What fills the placeholders of the description.
        public string param0 = "";
        public string param1 = "";
        public string param2 = "";

        /// <summary>The reward text of this mail, or else that of its row.</summary>
        public string GetAwardStr() => string.IsNullOrEmpty(specialAwardStr)
            ? TableManager.It.table.GameMailDataByMailID.GetValueOrDefault(id)?.MailInfo ?? ""
            : specialAwardStr;
    }
}
