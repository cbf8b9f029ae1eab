namespace Kelvory.Game.Areas.Rules;

/// <summary>The icon of an area in lists, windows and messages.</summary>
public static class AreaIcons
{
    /// <summary>Sprite names by area id.</summary>
    public static IReadOnlyDictionary<int, string> areaID_With_IconName { get; } = new Dictionary<int, string>
    {
        [1] = "家园概览_招募",
        [11] = "家园概览_分配",
        [21] = "家园概览_战士1",
        [31] = "家园概览_战士2",
        [41] = "家园概览_战士3",
        [22] = "家园概览_射手1",
        [32] = "家园概览_射手2",
        [42] = "家园概览_射手3",
        [23] = "家园概览_盾兵1",
        [33] = "家园概览_盾兵2",
        [43] = "家园概览_盾兵3",
        [101] = "家园概览_兵营",
        [121] = "家园概览_酒馆",
        [131] = "家园概览_图书馆",
        [141] = "家园概览_教室",
        [151] = "家园概览_健身房",
        [161] = "家园概览_基因改造",
        [191] = "家园概览_退伍管理",
        [201] = "家园概览_地标",
    };
}
