/*
 * Shows which hero is assigned to a camp, with his level and first effect, or an empty slot that
 * invites the player to assign one. Refresh first decides whether the section is visible at all,
 * then switches between the two states, and rewrites the hero's details only when the hero or his
 * record has changed.
 */
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Properties;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The hero who works in a camp and what he adds, or the empty slot for one.</summary>
    public sealed class InstructorContent : AreaSection
    {
        [Node(".")] public Button btn = null!;
        public SceneObject nullContent = null!;

        /// <summary>Shown while a hero of the camp's line is unassigned.</summary>
        public SceneObject nullRedpoint = null!;

        public SceneObject hasContent = null!;
        public InstructorIconTable icon = null!;
        public Label descT = null!;
        public Label levelT = null!;

        private readonly Shown<(int Manager, FactoryData.ManagerData Record)> shown = new();

        /// <summary>With two decimals, or as whole per cent.</summary>
        public static string NumShow(double value, bool isPercent) => isPercent ? $"{value * 100:f0}%" : $"{value:f2}";

        public override void Init(RankedAreaContent context)
        {
            base.Init(context);
            // AreaID is read on the click, not here, so this one subscription follows the panel
            // when it shows another camp.
            btn.Clicked += () => InstructorPlanContent.Open(AreaID);
        }

        public override void Refresh()
        {
            // The section needs a built camp, an area that can take a hero and the unlocked
            // feature; it is tested on each refresh, so it appears as soon as a refresh finds all
            // three.
            Object.Active = context.rankSaveData.rank > 0 && InstructorUtil.AreaCanPlan(AreaID)
                && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.训练营_分配经理);
            if (!Object.Active)
                return;
            bool isTaken = InstructorUtil.AreaHasPlan(AreaID, out int manager);
            hasContent.Active = isTaken;
            nullContent.Active = !isTaken;
            nullRedpoint.Active = InstructorUtil.HasUnplanned(TrainingUtil.GetTrainingType(AreaID));
            var record = Data.ManagerDatas[manager];
            // An empty slot leaves the remembered hero alone. If the same hero returns with an
            // equal record, nothing is redrawn, and the hidden labels still hold his details. A
            // new level alters the record and does redraw.
            if (!isTaken || !shown.Changes((manager, record)))
                return;

            icon.Show(manager);
            levelT.Text = $"Lv.{record.level}";
            // A hero without such an effect gets an empty text, which also clears what the
            // previous hero left there.
            descT.Text = InstructorUtil.GetEffect(Data, manager, 1, out var effect, out double value)
                ? "<sprite name=Coin>" + EffectCfgTool.ParamShow(value, effect.ParamShowType)
                : "";
        }
    }
}
