using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Areas.Panels.Sections;

/// <summary>The area's name and rank, and the way to the next rank with its three rewards.</summary>
public sealed class TitleContent : AreaSection
{
    [Node(".")] public SceneObject rightContent = null!;
    public SceneObject rankTag = null!;
    public Label rankT = null!;
    public Slider rankProgressSli = null!;
    public List<StageItem> rankProgressStages = [];
    public Particles confetti = null!;

    private readonly Shown<(int Area, int Rank)> title = new();

    // Some rewards are so many minutes of income.
    private readonly Shown<(int Area, int Rank, float Progress, int Paid, double Income)> way = new();

    public override void Refresh()
    {
        var record = context.rankSaveData;
        int rankBefore = title.Values.Rank;
        if (title.Changes((AreaID, record.rank)))
            DrawTitle(isPromoted: context.IsWatched && record.rank > rankBefore);

        float progress = TrainingUtil.RankFinishProgress(Data, AreaID);
        bool isSameRank = (way.Values.Area, way.Values.Rank) == (AreaID, record.rank);
        if (!way.Changes((AreaID, record.rank, progress, record.rank_rewards?.Count ?? 0, RewardSystem.perMinIncoming)))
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
}
