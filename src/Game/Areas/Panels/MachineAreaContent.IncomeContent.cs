/*
 * Captions a camp's income level with a text key built from the camp's own NameKey, and words the
 * refusal at the level cap.
 */
using Kelvory.Game.Areas.Panels.Sections.Levels;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The income level of a camp.</summary>
    public sealed class IncomeContent : IncomeLevelContent
    {
        protected override string Caption => LL(context.baseConfig.NameKey + "名称");
        protected override string Refusal => LL("收益等级上限");
    }
}
