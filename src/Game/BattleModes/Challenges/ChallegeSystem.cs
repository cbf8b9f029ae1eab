using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The two challenge dungeons.</summary>
public sealed class ChallegeSystem : GameSystem
{
    private SaveDataAny<Data>? type1SaveData;
    private SaveDataAny<Data>? type2SaveData;

    /// <summary>The record of dungeon 1 or 2; none until the saved game is loaded.</summary>
    public Data? GetData(int type) => type switch
    {
        1 => type1SaveData?.Value,
        2 => type2SaveData?.Value,
        _ => null,
    };

    protected override void OnDeinit()
    {
        type1SaveData = new SaveDataAny<Data>("Module/ChallegeType1", new Data());
        type2SaveData = new SaveDataAny<Data>("Module/ChallegeType2", new Data());
    }

    public sealed class Data
    {
        /// <summary>The lowest level that is not won yet.</summary>
        public int CurrentLv = 1;

        public int today_ad_use_count;
        public long last_time;
    }
}
