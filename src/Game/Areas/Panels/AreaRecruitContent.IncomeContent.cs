using Kelvory.Game.Areas.Panels.Sections.Levels;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class AreaRecruitContent
{
    /// <summary>The income level of the recruitment office.</summary>
    public sealed class IncomeContent : IncomeLevelContent
    {
        protected override string Caption => LL("招募处_收益");
    }
}
