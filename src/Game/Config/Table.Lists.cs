// Generated from content/schema.tsv by tools/Rows: change the schema, not this file.
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Config;

public sealed partial class Table
{
    public readonly List<ItemData> ItemData = [];
    public readonly List<RewardData> RewardData = [];
    public readonly List<RewardInfoData> RewardInfoData = [];
    public readonly List<RandomRewardData> RandomRewardData = [];
    public readonly List<DoubleRewardsData> DoubleRewardsData = [];
    public readonly List<OnlineRewardData> OnlineRewardData = [];
    public readonly List<ShopData> ShopData = [];
    public readonly List<InstructorPackage> InstructorPackage = [];
    public readonly List<ChainPackageData> ChainPackageData = [];
    public readonly List<IndentJewelActiveData> IndentJewelActiveData = [];
    public readonly List<GiftBagData> GiftBagData = [];
    public readonly List<AdData> AdData = [];
    public readonly List<CoinSupportData> CoinSupportData = [];
    public readonly List<GameMailData> GameMailData = [];
    public readonly List<FactoryLevelReward> FactoryLevelReward = [];
    public readonly List<BuildingBaseData> BuildingBaseData = [];
    public readonly List<BuildingRank> BuildingRank = [];
    public readonly List<BuildingLevel> BuildingLevel = [];
    public readonly List<AreaRecruit> AreaRecruit = [];
    public readonly List<AreaDistribute> AreaDistribute = [];
    public readonly List<BarracksLevel> BarracksLevel = [];
    public readonly List<VeteranBuildingData> VeteranBuildingData = [];
    public readonly List<EvolutionData> EvolutionData = [];
    public readonly List<LandmarkUpgrade> LandmarkUpgrade = [];
    public readonly List<LandmarkStep> LandmarkStep = [];
    public readonly List<FactoryLevelUnlockUIData> FactoryLevelUnlockUIData = [];
    public readonly List<ExpeditionData> ExpeditionData = [];
    public readonly List<InstructorBaseData> InstructorBaseData = [];
    public readonly List<InstructorLevelData> InstructorLevelData = [];
    public readonly List<InstructorRankData> InstructorRankData = [];
    public readonly List<InstructorSkillData> InstructorSkillData = [];
    public readonly List<InstructorBlessData> InstructorBlessData = [];
    public readonly List<MonsterData> MonsterData = [];
    public readonly List<MapStageData> MapStageData = [];
    public readonly List<Map_WorldBuffData> Map_WorldBuffData = [];
    public readonly List<BattleAttackData> BattleAttackData = [];
    public readonly List<BattleModelData> BattleModelData = [];
    public readonly List<BattleMonsterSkillData> BattleMonsterSkillData = [];
    public readonly List<RobotBaseData> RobotBaseData = [];
    public readonly List<Arena_RankReward> Arena_RankReward = [];
    public readonly List<Arena_Robot> Arena_Robot = [];
    public readonly List<Arena_Shop> Arena_Shop = [];
    public readonly List<Arena_RobotGroup> Arena_RobotGroup = [];
    public readonly List<Arena_RobotInstructor> Arena_RobotInstructor = [];
    public readonly List<Active_ChallegeLevel> Active_ChallegeLevel = [];
    public readonly List<TowerData> TowerData = [];
    public readonly List<ExplorationTask> ExplorationTask = [];
    public readonly List<ExplorationLevel> ExplorationLevel = [];
    public readonly List<TaskMainData> TaskMainData = [];
    public readonly List<TaskRewardData> TaskRewardData = [];
    public readonly List<TaskDailyData> TaskDailyData = [];
    public readonly List<TaskDailyRewardData> TaskDailyRewardData = [];
    public readonly List<TaskTemplateData> TaskTemplateData = [];
    public readonly List<Task_7dayData> Task_7dayData = [];
    public readonly List<ActiveTaskData> ActiveTaskData = [];
    public readonly List<PassportUpgradeData> PassportUpgradeData = [];
    public readonly List<BubbleData> BubbleData = [];
    public readonly List<ActiveOpen> ActiveOpen = [];
    public readonly List<ActiveExchange> ActiveExchange = [];
    public readonly List<SignInData> SignInData = [];
    public readonly List<SpinData> SpinData = [];
    public readonly List<IndentActive_RobotScore> IndentActive_RobotScore = [];
    public readonly List<IndentActive_ScoreInscreaseParam> IndentActive_ScoreInscreaseParam = [];
    public readonly List<IndentActive_RankReward> IndentActive_RankReward = [];
    public readonly List<IndentActive_ScoreReward> IndentActive_ScoreReward = [];
    public readonly List<IndentActive_Package> IndentActive_Package = [];
    public readonly List<UnlockData> UnlockData = [];
    public readonly List<EffectData> EffectData = [];
    public readonly List<ParameterData> ParameterData = [];
    public readonly List<LanguageData> LanguageData = [];

    public readonly Dictionary<int, ItemData> ItemDataByID = [];
    public readonly Dictionary<int, RewardData> RewardDataByID = [];
    public readonly Dictionary<int, RewardInfoData> RewardInfoDataByID = [];
    public readonly Dictionary<int, OnlineRewardData> OnlineRewardDataByIndex = [];
    public readonly Dictionary<int, ShopData> ShopDataByID = [];
    public readonly Dictionary<int, InstructorPackage> InstructorPackageByID = [];
    public readonly Dictionary<int, ChainPackageData> ChainPackageDataByID = [];
    public readonly Dictionary<int, IndentJewelActiveData> IndentJewelActiveDataByID = [];
    public readonly Dictionary<int, GiftBagData> GiftBagDataByID = [];
    public readonly Dictionary<string, AdData> AdDataByKey = [];
    public readonly Dictionary<int, CoinSupportData> CoinSupportDataByFactoryLv = [];
    public readonly Dictionary<int, GameMailData> GameMailDataByMailID = [];
    public readonly Dictionary<int, FactoryLevelReward> FactoryLevelRewardByLevel = [];
    public readonly Dictionary<int, BuildingBaseData> BuildingBaseDataByID = [];
    public readonly Dictionary<int, AreaRecruit> AreaRecruitByFactoryLevel = [];
    public readonly Dictionary<int, AreaDistribute> AreaDistributeByFactoryLevel = [];
    public readonly Dictionary<int, BarracksLevel> BarracksLevelByFactoryLevel = [];
    public readonly Dictionary<int, VeteranBuildingData> VeteranBuildingDataByFactoryLevel = [];
    public readonly Dictionary<int, EvolutionData> EvolutionDataByID = [];
    public readonly Dictionary<int, LandmarkUpgrade> LandmarkUpgradeByLevel = [];
    public readonly Dictionary<int, LandmarkStep> LandmarkStepByStep = [];
    public readonly Dictionary<int, InstructorBaseData> InstructorBaseDataByID = [];
    public readonly Dictionary<int, InstructorBlessData> InstructorBlessDataByLevel = [];
    public readonly Dictionary<int, MonsterData> MonsterDataByID = [];
    public readonly Dictionary<int, MapStageData> MapStageDataByID = [];
    public readonly Dictionary<int, Map_WorldBuffData> Map_WorldBuffDataByID = [];
    public readonly Dictionary<int, BattleAttackData> BattleAttackDataByID = [];
    public readonly Dictionary<int, BattleModelData> BattleModelDataByID = [];
    public readonly Dictionary<int, RobotBaseData> RobotBaseDataByID = [];
    public readonly Dictionary<int, Arena_Robot> Arena_RobotByID = [];
    public readonly Dictionary<int, Arena_Shop> Arena_ShopByID = [];
    public readonly Dictionary<int, Arena_RobotGroup> Arena_RobotGroupByGroup = [];
    public readonly Dictionary<int, Arena_RobotInstructor> Arena_RobotInstructorByID = [];
    public readonly Dictionary<int, TowerData> TowerDataByLv = [];
    public readonly Dictionary<int, ExplorationTask> ExplorationTaskByID = [];
    public readonly Dictionary<int, ExplorationLevel> ExplorationLevelByLv = [];
    public readonly Dictionary<int, TaskMainData> TaskMainDataByTaskID = [];
    public readonly Dictionary<int, TaskRewardData> TaskRewardDataByID = [];
    public readonly Dictionary<int, TaskDailyData> TaskDailyDataByTaskID = [];
    public readonly Dictionary<int, TaskDailyRewardData> TaskDailyRewardDataByID = [];
    public readonly Dictionary<int, TaskTemplateData> TaskTemplateDataByTaskID = [];
    public readonly Dictionary<int, Task_7dayData> Task_7dayDataByID = [];
    public readonly Dictionary<int, ActiveTaskData> ActiveTaskDataByTaskID = [];
    public readonly Dictionary<int, PassportUpgradeData> PassportUpgradeDataBylevel = [];
    public readonly Dictionary<int, BubbleData> BubbleDataByID = [];
    public readonly Dictionary<int, ActiveOpen> ActiveOpenByID = [];
    public readonly Dictionary<int, ActiveExchange> ActiveExchangeByID = [];
    public readonly Dictionary<int, SignInData> SignInDataByIndex = [];
    public readonly Dictionary<int, IndentActive_RobotScore> IndentActive_RobotScoreByGroup = [];
    public readonly Dictionary<int, IndentActive_ScoreInscreaseParam> IndentActive_ScoreInscreaseParamByMin = [];
    public readonly Dictionary<int, IndentActive_RankReward> IndentActive_RankRewardBySort = [];
    public readonly Dictionary<int, IndentActive_ScoreReward> IndentActive_ScoreRewardByIndex = [];
    public readonly Dictionary<int, IndentActive_Package> IndentActive_PackageByID = [];
    public readonly Dictionary<string, UnlockData> UnlockDataByKey = [];
    public readonly Dictionary<string, EffectData> EffectDataByKey = [];
    public readonly Dictionary<string, ParameterData> ParameterDataByParameterType = [];
    public readonly Dictionary<string, LanguageData> LanguageDataByLanguageKey = [];

    private ITableRows[] AllRows() =>
    [
        Indexed(ItemData, ItemDataByID, row => row.ID),
        Indexed(RewardData, RewardDataByID, row => row.ID),
        Indexed(RewardInfoData, RewardInfoDataByID, row => row.ID),
        Listed(RandomRewardData),
        Listed(DoubleRewardsData),
        Indexed(OnlineRewardData, OnlineRewardDataByIndex, row => row.Index),
        Indexed(ShopData, ShopDataByID, row => row.ID),
        Indexed(InstructorPackage, InstructorPackageByID, row => row.ID),
        Indexed(ChainPackageData, ChainPackageDataByID, row => row.ID),
        Indexed(IndentJewelActiveData, IndentJewelActiveDataByID, row => row.ID),
        Indexed(GiftBagData, GiftBagDataByID, row => row.ID),
        Indexed(AdData, AdDataByKey, row => row.Key),
        Indexed(CoinSupportData, CoinSupportDataByFactoryLv, row => row.FactoryLv),
        Indexed(GameMailData, GameMailDataByMailID, row => row.MailID),
        Indexed(FactoryLevelReward, FactoryLevelRewardByLevel, row => row.Level),
        Indexed(BuildingBaseData, BuildingBaseDataByID, row => row.ID),
        Listed(BuildingRank),
        Listed(BuildingLevel),
        Indexed(AreaRecruit, AreaRecruitByFactoryLevel, row => row.FactoryLevel),
        Indexed(AreaDistribute, AreaDistributeByFactoryLevel, row => row.FactoryLevel),
        Indexed(BarracksLevel, BarracksLevelByFactoryLevel, row => row.FactoryLevel),
        Indexed(VeteranBuildingData, VeteranBuildingDataByFactoryLevel, row => row.FactoryLevel),
        Indexed(EvolutionData, EvolutionDataByID, row => row.ID),
        Indexed(LandmarkUpgrade, LandmarkUpgradeByLevel, row => row.Level),
        Indexed(LandmarkStep, LandmarkStepByStep, row => row.Step),
        Listed(FactoryLevelUnlockUIData),
        Listed(ExpeditionData),
        Indexed(InstructorBaseData, InstructorBaseDataByID, row => row.ID),
        Listed(InstructorLevelData),
        Listed(InstructorRankData),
        Listed(InstructorSkillData),
        Indexed(InstructorBlessData, InstructorBlessDataByLevel, row => row.Level),
        Indexed(MonsterData, MonsterDataByID, row => row.ID),
        Indexed(MapStageData, MapStageDataByID, row => row.ID),
        Indexed(Map_WorldBuffData, Map_WorldBuffDataByID, row => row.ID),
        Indexed(BattleAttackData, BattleAttackDataByID, row => row.ID),
        Indexed(BattleModelData, BattleModelDataByID, row => row.ID),
        Listed(BattleMonsterSkillData),
        Indexed(RobotBaseData, RobotBaseDataByID, row => row.ID),
        Listed(Arena_RankReward),
        Indexed(Arena_Robot, Arena_RobotByID, row => row.ID),
        Indexed(Arena_Shop, Arena_ShopByID, row => row.ID),
        Indexed(Arena_RobotGroup, Arena_RobotGroupByGroup, row => row.Group),
        Indexed(Arena_RobotInstructor, Arena_RobotInstructorByID, row => row.ID),
        Listed(Active_ChallegeLevel),
        Indexed(TowerData, TowerDataByLv, row => row.Lv),
        Indexed(ExplorationTask, ExplorationTaskByID, row => row.ID),
        Indexed(ExplorationLevel, ExplorationLevelByLv, row => row.Lv),
        Indexed(TaskMainData, TaskMainDataByTaskID, row => row.TaskID),
        Indexed(TaskRewardData, TaskRewardDataByID, row => row.ID),
        Indexed(TaskDailyData, TaskDailyDataByTaskID, row => row.TaskID),
        Indexed(TaskDailyRewardData, TaskDailyRewardDataByID, row => row.ID),
        Indexed(TaskTemplateData, TaskTemplateDataByTaskID, row => row.TaskID),
        Indexed(Task_7dayData, Task_7dayDataByID, row => row.ID),
        Indexed(ActiveTaskData, ActiveTaskDataByTaskID, row => row.TaskID),
        Indexed(PassportUpgradeData, PassportUpgradeDataBylevel, row => row.level),
        Indexed(BubbleData, BubbleDataByID, row => row.ID),
        Indexed(ActiveOpen, ActiveOpenByID, row => row.ID),
        Indexed(ActiveExchange, ActiveExchangeByID, row => row.ID),
        Indexed(SignInData, SignInDataByIndex, row => row.Index),
        Listed(SpinData),
        Indexed(IndentActive_RobotScore, IndentActive_RobotScoreByGroup, row => row.Group),
        Indexed(IndentActive_ScoreInscreaseParam, IndentActive_ScoreInscreaseParamByMin, row => row.Min),
        Indexed(IndentActive_RankReward, IndentActive_RankRewardBySort, row => row.Sort),
        Indexed(IndentActive_ScoreReward, IndentActive_ScoreRewardByIndex, row => row.Index),
        Indexed(IndentActive_Package, IndentActive_PackageByID, row => row.ID),
        Indexed(UnlockData, UnlockDataByKey, row => row.Key),
        Indexed(EffectData, EffectDataByKey, row => row.Key),
        Indexed(ParameterData, ParameterDataByParameterType, row => row.ParameterType),
        Indexed(LanguageData, LanguageDataByLanguageKey, row => row.LanguageKey),
    ];
}
