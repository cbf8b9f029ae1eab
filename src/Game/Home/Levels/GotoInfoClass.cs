using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Levels;

/// <summary>Suggests the area that is most worth upgrading, and takes the player there.</summary>
[Record]
public sealed class GotoInfoClass
{
    private static readonly int[] canUpgradeIds = [1, 21, 22, 23, 31, 32, 33, 41, 42, 43, 151, 131, 161, 141, 121];

    public SceneObject root = null!;
    public Image icon = null!;
    public Label descT = null!;
    public Button btnGoto = null!;

    /// <summary>The area of the lowest rank that has levels to buy or a rank to take; 0 if there is none.</summary>
    private static int targetAreaID => canUpgradeIds.Where(CanGrow).OrderBy(Base.RankOf).FirstOrDefault();

    private static FactoryData Base => SaveMgr.It.mainFactory;

    public void Init() => btnGoto.Clicked += OnClick;

    public void Refresh()
    {
        int area = targetAreaID;
        root.Active = area > 0;
        if (area == 0)
            return;
        descT.Text = $"{LanguageConfig.Get("升级")}: {Entrance(area).name}";
        icon.Sprite = SpriteHelper.GetSprite(AreaIcons.areaID_With_IconName[area]);
    }

    private static bool CanGrow(int area) => Base.RankOf(area) > 0 && Factory.It?.machines.ContainsKey(area) == true
        && (TrainingUtil.RankFinishProgress(Base, area) is > 0 and < 1
            || TrainingUtil.CanUpgradeRank(Base, area, out _, out _, out _)
            == TrainingUtil.CanUpgradeRankResult.Seccess);

    private static UIUtility.AreaID_componentAndName Entrance(int area) =>
        GameApp.GetUtility<UIUtility>().GetNameOpenHandleStruct(area);

    /// <summary>The area's panel stands on the map, and the card may lie over other windows.</summary>
    private static void OnClick()
    {
        if (targetAreaID is > 0 and var area)
            UIManager.It.OpenOverHome(Entrance(area).openHandle).Forget();
    }
}
