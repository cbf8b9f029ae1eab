using Kelvory.Game.Config;

namespace Kelvory.Game.Rewards;

// Reward text is how tables and mails write what is given: "(2,100)|(1m,30)" is a hundred jewels and thirty minutes of
// coin income. Minutes become coins when the text is read. A number that cannot be read fails the whole text.
public sealed partial class RewardSystem
{
    private const int LeastManagerIncome = 10;

    static RewardSystem() => Loop.Restarted += static () => (perMinIncoming, perMinManagerIncoming) = (0, 0);

    /// <summary>Coins a minute, as the base last announced them.</summary>
    public static double perMinIncoming { get; set; }

    /// <summary>Hero coins a minute from the idle battle.</summary>
    public static int perMinManagerIncoming { get; set; }

    /// <summary>Reads one entry; one that names no item has the id 0.</summary>
    public static RewardData Parse(string desc)
    {
        var args = new Params(desc);
        string kind = args.Get(0, "");
        if (kind == "m")
            Log.Error("旧的m奖励格式通知修改");
        if (kind is "m" or "1m")
            return new() { ID = Const.CoinID, BigCount = perMinIncoming * args.Get<float>(1), IsMinutes = true };
        if (kind == "4m")
            return ManagerMinutes(args.Get<int>(1));
        int id = args.Get<int>(0);
        return id == Const.CoinID ? Coins(args.Get<double>(1)) : new RewardData(id, args.Get<int>(1));
    }

    /// <summary>Reads a list: the entries that name an item, in their order and not merged.</summary>
    public static List<RewardData> ParseArray(string? desc) => ParseArray((desc ?? "").Split('|'));

    /// <inheritdoc cref="ParseArray(string)"/>
    public static List<RewardData> ParseArray(IEnumerable<string> strs) =>
        [.. strs.Select(Parse).Where(entry => entry.ID > 0)];

    /// <summary>Adds the amounts to the list's entry of the same item, or else appends this entry itself.</summary>
    public static List<RewardData> Combine(List<RewardData> rds, RewardData rd)
    {
        if (rds.Find(entry => entry.ID == rd.ID) is { } same)
        {
            same.Count = int.CreateSaturating((long)same.Count + rd.Count);
            same.BigCount += rd.BigCount;
        }
        else
        {
            rds.Add(rd);
        }

        return rds;
    }

    /// <inheritdoc cref="Combine(List{RewardData}, RewardData)"/>
    public static List<RewardData> Combine(List<RewardData> rds, IEnumerable<RewardData> rd)
    {
        foreach (var entry in rd)
            Combine(rds, entry);
        return rds;
    }

    /// <summary>An entry for a sum of coins.</summary>
    public static RewardData Coins(double sum) => new() { ID = Const.CoinID, BigCount = sum };

    private static RewardData ManagerMinutes(int minutes)
    {
        long sum = (long)Math.Max(perMinManagerIncoming, LeastManagerIncome) * minutes;
        return new(Const.ManagerCoinID, int.CreateSaturating(sum)) { IsMinutes = true };
    }

    /// <summary>An amount of one item. Entries are shared by reference and change when lists are merged.</summary>
    public sealed class RewardData
    {
        public int ID;
        public int Count;

        /// <summary>The amount for coins, which can exceed <see cref="Count"/>.</summary>
        public double BigCount;

        public RewardData()
        {
        }

        public RewardData(int id, int count) => (ID, Count) = (id, count);

        /// <summary>The amount was worked out from the income at the time when the text was read.</summary>
        internal bool IsMinutes { get; init; }

        /// <summary>
        /// How it is shown once it was taken. Minutes of income have no count then, since they paid another sum.
        /// </summary>
        public RewardData AsTaken() => IsMinutes ? new(ID, 0) : this;

        /// <summary>Scales the amount; a count is rounded up.</summary>
        public void Multi(float radio)
        {
            Count = int.CreateSaturating(MathF.Ceiling(Count * radio));
            BigCount *= radio;
        }

        /// <summary>The amount as icons show it. Jewels are always written out.</summary>
        public string CountToString() =>
            Count != 0 && ID == Const.JewelID ? $"{Count}" : NumberSuffix.GetDoubleString(Count + BigCount);

        public override string ToString() => $"({ID},{Count + BigCount})";
    }
}
