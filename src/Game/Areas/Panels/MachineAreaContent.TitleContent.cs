using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Panels.Sections;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Areas.Panels;

public sealed partial class MachineAreaContent
{
    /// <summary>The area's name and rank, and the progress to the next rank with its three rewards.</summary>
    public sealed class TitleContent : AreaSection
    {
        [Node(".")] public SceneObject rightContent = null!;
        public SceneObject rankTag = null!;
        public Label rankT = null!;
        public Slider rankProgressSli = null!;
        public List<StageItem> rankProgressStages = [];
        public Particles confetti = null!;

        private readonly Shown<(int Area, int Rank)> title = new();

        // Some rewards are this many minutes of income.
        private readonly Shown<(int Area, int Rank, float Progress, int Paid, double Income)> way = new();

        public override void Refresh()
        {
            var record = context.rankSaveData;
            int rankBefore = title.Values.Rank;
            if (title.Changes((AreaID, record.rank)))
                DrawTitle(isPromoted: context.IsWatched && record.rank > rankBefore);

            float progress = TrainingUtil.RankFinishProgress(Data, AreaID);
            bool isSameRank = (way.Values.Area, way.Values.Rank) == (AreaID, record.rank);
            int paid = record.rank_rewards?.Count ?? 0;
            if (!way.Changes((AreaID, record.rank, progress, paid, RewardSystem.perMinIncoming)))
                return;
            MoveBar(rankProgressSli, progress);
            var rewards = TrainingUtil.GetRankProgressReward(Data, AreaID) ?? [];
            for (int i = 0; i < rewards.Count; i++)
            {
                bool isPaid = record.rank_rewards?.Contains(TrainingUtil.RankRewardKey(record.rank, i + 1)) == true;
                rankProgressStages[i].Show(RewardSystem.Parse(rewards[i]), isPaid, mayFly: isSameRank);
            }
        }

        private void DrawTitle(bool isPromoted)
        {
            int rank = context.rankSaveData.rank;
            context.titleT.Text = LL(context.baseConfig.NameKey);
            rankT.Text = AreaTexts.Rank(rank);
            rightContent.Active = rank > 0;
            if (!isPromoted)
                return;
            FuncButton.DoClickAnim(rankTag);
            confetti.Play();
        }

        /// <summary>One of the rewards along the bar of a rank.</summary>
        public sealed class StageItem : UIBase
        {
            public Image icon = null!;
            public Label countT = null!;

            /// <summary>The tick on a reward that has been paid.</summary>
            public SceneObject rewardFlag = null!;

            /// <param name="reward">An empty reward is invisible but keeps its space.</param>
            /// <param name="isPaid">Whether the player has it.</param>
            /// <param name="mayFly">
            /// Whether it showed this same reward before: only then does a payment make it fly.
            /// </param>
            public void Show(RewardSystem.RewardData reward, bool isPaid, bool mayFly)
            {
                bool isNothing = reward is { Count: 0, BigCount: 0 };
                CG.Alpha = isNothing ? 0 : 1;
                bool wasPaid = rewardFlag.Active;
                rewardFlag.Active = isPaid;
                if (isNothing)
                    return;
                icon.Sprite = ItemRows.Of(reward.ID).Icon();
                countT.Text = isPaid && reward.IsMinutes ? "" : "+" + reward.CountToString();
                if (!isPaid || wasPaid || !mayFly)
                    return;
                FuncButton.DoClickAnim(this);
                GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(icon, reward);
            }
        }
    }
}
