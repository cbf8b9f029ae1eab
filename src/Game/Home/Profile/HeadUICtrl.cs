using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home.Profile;

/// <summary>The player's portraits, and the one that is chosen. Each hero that is owned unlocks one.</summary>
public static class HeadUICtrl
{
    public const string DefaultHead = "默认头像";

    private const int RingChampion = 3;

    /// <summary>The position in this list is the id of the hero who unlocks the portrait.</summary>
    private static readonly HeadData[] headDatas =
    [
        .. new[]
        {
            DefaultHead, "Caspery", "Noctarn", "拳王", "西部牛仔", "Velquist", "Tolvane", "Dunsley", "矮人", "女武神",
            "Oskarel", "Orlunde", "机器人", "狂战士", "雷神", "亚马逊", "宙斯", "忍者", "圣骑士",
        }.Select(static (name, manager) => new HeadData(name, manager)),
    ];

    private static SaveData<string> CurrentHeadName => Saved.It.Cell;

    /// <summary>All portraits, those that can be chosen first.</summary>
    public static List<HeadData> GetAll() => [.. headDatas.OrderByDescending(static head => head.IsUnlock())];

    public static HeadData? Find(string name) => headDatas.FirstOrDefault(head => head.IconName == name);

    /// <summary>The chosen portrait; the default one if the save names an unknown one.</summary>
    public static HeadData CurrentData() => Find(CurrentHeadName.Value) ?? headDatas[0];

    public static Sprite? Current() => GetSprite(CurrentData().IconName);

    public static Sprite? GetSprite(string headname) =>
        SpriteHelper.GetSprite(headname, SpriteHelper.AtlasType.PlayerHead);

    public static void Select(string headname) => CurrentHeadName.Value = headname;

    /// <param name="IconName">The name of its sprite, which is also what the save holds.</param>
    /// <param name="ManagerId">The hero who must be owned; 0 if none is needed.</param>
    public sealed record HeadData(string IconName, int ManagerId)
    {
        /// <summary>The key of the toast for a tap on it while it is locked.</summary>
        public string LockedTipsKey => ManagerId == RingChampion ? "获得经理3解锁" : "获得经理后解锁";

        public bool IsUnlock() => ManagerId == 0 || SaveMgr.It.mainFactory.ManagerDatas[ManagerId].level > 0;
    }

    private sealed class Saved : SingleTon<Saved>
    {
        public SaveData<string> Cell { get; } = new("CurrentHeadName", DefaultHead);
    }
}
