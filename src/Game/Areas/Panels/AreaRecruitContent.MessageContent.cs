/*
 * Adds the crowd count and the recruiting state to the income line, and keeps both current on
 * every update while the section is bound.
 */
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class AreaRecruitContent
{
    /// <summary>The income of the recruitment office, and whether the map has room for more people.</summary>
    public sealed class MessageContent : IncomeLine
    {
        public Label capacityT = null!;
        public Label capacityStateT = null!;

        private readonly Shown<(int People, int Cap)> crowd = new();

        public override void Refresh()
        {
            base.Refresh();
            // The count is cut to the cap, so 52 people with room for 50 read 50/50 and recruiting
            // shows as stopped.
            int cap = RecruitUtil.FactoryMaxPersonNums(), people = Math.Min(MapParam.person_SceneNum, cap);
            // Keeps the labels from being rewritten on updates where neither number has moved.
            if (!crowd.Changes((people, cap)))
                return;
            capacityT.Text = $"{people}/{cap}";
            capacityStateT.Text = people < cap ? LL("招募中") : LL("停止招募");
            capacityStateT.Color = ColorHelper.CurrencyIsEnough(people < cap, ColorHelper.text_green);
        }

        protected override void OnUpdate()
        {
            if (IsBound)
                Refresh();
        }
    }
}
