/*
 * Tells the player whether a camp's training runs by itself and which manager level that takes.
 * Refresh runs with each draw of the panel, decides whether the row is visible and keeps the level
 * in needed. A click hands that level and the state of autoGo to LazyDetailContent, whose goto
 * button leads on to OpenManager.
 */
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>
    /// Whether the camp's hero is good enough to keep its trainees at work. It is shown only where trainees can be
    /// lazy.
    /// </summary>
    public sealed class LazyContent : AreaSection
    {
        [Node(".")] public Button btnSelf = null!;
        public SceneObject autoGo = null!;
        public SceneObject noAutoGo = null!;
        public Label needLevelT = null!;
        public LazyDetailContent detailContent = new();

        private readonly Shown<int> needed = new();

        public override void Init(RankedAreaContent context)
        {
            base.Init(context);
            // Both values are read at the click, not at Init, so the popup repeats what the last
            // Refresh put in the row.
            btnSelf.Clicked += () => detailContent.Show(needed.Values, autoGo.Active);
            detailContent.btnClose.Clicked += detailContent.Hide;
            detailContent.btnGoto.Clicked += detailContent.Hide;
            // Added after Hide, so that one click first closes the popup and then opens the
            // manager's screen.
            detailContent.btnGoto.Clicked += OpenManager;
        }

        public override void Refresh()
        {
            // A rank of 0 means that the camp is not built yet. The unlock is looked up only once
            // rank and area have passed.
            Object.Active = context.rankSaveData.rank > 0 && InstructorUtil.AreaCanPlan(AreaID)
                && GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.士兵偷懒);
            if (!Object.Active)
                return;
            autoGo.Active = InstructorUtil.CanAutoTraining(AreaID);
            noAutoGo.Active = !autoGo.Active;
            if (needed.Changes(InstructorUtil.CanAutoNeedLevel(AreaID)))
                needLevelT.Text = $"Lv{needed.Values}";
        }

        private void OpenManager()
        {
            // With a plan, the click leads to the manager found in it; without one, to the plan
            // screen for this area.
            if (InstructorUtil.AreaHasPlan(AreaID, out int manager))
                InstrtuctorContent.OpenDetail(manager);
            else
                InstructorPlanContent.Open(AreaID);
        }

        /// <summary>Says what is needed, and opens the heroes.</summary>
        [Record]
        public sealed class LazyDetailContent
        {
            public SceneObject root = null!;
            public Button btnGoto = null!;
            public Button btnClose = null!;
            public Label descT = null!;
            public Image achievedTag = null!;
            public SceneObject autoGo = null!;
            public SceneObject noAutoGo = null!;

            public void Show(int neededLevel, bool isAchieved)
            {
                root.Active = true;
                descT.Text = LanguageConfig.Format("需要经理等级达到", $"Lv.{neededLevel}");
                achievedTag.Sprite = Sprites.Get(isAchieved ? "train_pic_okgreen" : "train_pic_stopred");
                (autoGo.Active, noAutoGo.Active) = (isAchieved, !isAchieved);
            }

            public void Hide() => root.Active = false;
        }
    }
}
