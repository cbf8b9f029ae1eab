using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Panels;

/// <summary>Texts and sprites that several panels share.</summary>
public static class AreaTexts
{
    private static readonly string[] TierWords = ["初级", "中级", "高级", "终级"];
    private static readonly string[] LineWords = ["战士", "射手", "盾兵"];

    public static Sprite? Icon(int areaId) =>
        SpriteHelper.GetSprite(AreaIcons.areaID_With_IconName.GetValueOrDefault(areaId));

    /// <summary>The boosted coins a minute, and the fraction by which the landmark has raised them.</summary>
    public static (double Coins, float Landmark) IncomeOf(int areaId) => (
        IncomeUtil.GetMachineIncome_PerMin(SaveMgr.It.mainFactory, areaId, calc_boost: true),
        GameApp.GetSystem<LandmarkSystem>().GetIncomeRate(areaId));

    public static string Income((double Coins, float Landmark) income) =>
        NumberSuffix.GetDoubleString(income.Coins) + LanguageConfig.Get("每分钟")
        + (income.Landmark > 0 ? $"<color=green>(<sprite name=landmark>+{income.Landmark * 100:0.##}%)</color>" : "");

    public static string Rank(int rank) => LanguageConfig.Format("Rank", rank);

    /// <summary>The highest tier of the line whose camp is built; 1 if none is.</summary>
    public static int BestTier(SoldierType type)
    {
        int tier = TierWords.Length;
        while (tier > 1 && SaveMgr.It.mainFactory.RankOf(TrainingUtil.GetTraining(type, tier)) == 0)
            tier--;
        return tier;
    }

    public static string SoldierName(SoldierType type) => SoldierName(type, BestTier(type));

    public static string SoldierName(SoldierType type, int tier) =>
        LanguageConfig.Get(TierWords.ElementAtOrDefault(tier - 1) + LineWords.ElementAtOrDefault((int)type - 1));
}
