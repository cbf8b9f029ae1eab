using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Panels.Sections.Levels;

/// <summary>The income level: what each person pays.</summary>
public sealed class IncomeContent() : LevelContent(UpdateAreaType.upgrade)
{
    public Label nameT = null!;

    /// <summary>What the next level adds.</summary>
    [Node("valueT")] public Label nextStageAddT = null!;

    protected override int Level => context.levelSaveData.incomeLevel;
    protected override string Refusal => IsOffice ? base.Refusal : LL("收益等级上限");
    private bool IsOffice => AreaID == ProductLine.MachineAreaID.征兵处;

    protected override int CapOf(BuildingRank rank) => rank.IncomeLevelMax;

    protected override bool CanUpgrade(out double cost) => TrainingUtil.CanUpgradeIncome(Data, AreaID, out cost);

    protected override void Upgrade() => TrainingUtil.UpgradeIncome(Data, AreaID);

    protected override void DrawLevel()
    {
        base.DrawLevel();
        icon.Sprite = AreaTexts.Icon(AreaID);
        nameT.Text = IsOffice ? LL("招募处_收益") : LL(context.baseConfig.NameKey + "名称");
        double? gain = Row is { } row && NextRow is { } next
            ? AreaRows.Coins(next.Income) - AreaRows.Coins(row.Income)
            : null;
        nextStageAddT.Text = gain == null ? "" : "<sprite name=Coin> +" + NumberSuffix.GetDoubleString(gain.Value);
    }
}
