using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home.Profile;

namespace Kelvory.Game.BattleModes.Arena.Rules;

/// <summary>The names, heads and medals of the entries in the ranking.</summary>
public static class Rivals
{
    private static readonly string[] Medals = ["金牌", "银牌", "铜牌"];

    /// <summary>The name as rich text.</summary>
    public static string NameOf(ArenaSystem.ItemData entry) =>
        entry.is_self ? PlayerName.Shown : LanguageConfig.Get(RowOf(entry).NameKey);

    public static Sprite? HeadOf(ArenaSystem.ItemData entry) =>
        entry.is_self ? HeadUICtrl.Current() : SpriteHelper.GetSprite(RowOf(entry).IconName);

    /// <summary>The medal of a position, counted from 0; null from the fourth rank on.</summary>
    public static Sprite? MedalOf(int position) => SpriteHelper.GetSprite(Medals.ElementAtOrDefault(position));

    private static RobotBaseData RowOf(ArenaSystem.ItemData entry) =>
        TableManager.It.table.RobotBaseDataByID[entry.robotId];
}
