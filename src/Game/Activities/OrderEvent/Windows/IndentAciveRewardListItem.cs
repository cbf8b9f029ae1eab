/*
 * Shows one milestone and claims it at a click. UpdateData must hand over the row before a refresh
 * or a click, and the click reads the field only then, so it follows a cell that has been given
 * another milestone. Score and claims stay in IndentActiveSystem and are read again at each
 * redraw.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>A milestone: the score that it needs, and what it gives.</summary>
public sealed class IndentAciveRewardListItem : UIBase, LoopGridLayout.IListItem
{
    public Label titleT = null!;
    public Slider progress = null!;
    public Label progressT = null!;
    public ItemListView itemList = null!;
    public SceneObject noFinishTag = null!;
    public SceneObject finishedTag = null!;
    public FuncButton btnFunc = null!;

    private IndentActive_ScoreReward data = null!;

    private static IndentActiveSystem system => GameApp.GetSystem<IndentActiveSystem>();

    public void Init(SceneObject datacontent) => btnFunc.AddListener(() =>
    {
        // Claim answers null for a milestone that is not reached or already claimed; an empty list
        // stands in for it.
        UIManager.It.ShowRewards(system.Claim(data) ?? []);
        RefreshView();
    });

    public void UpdateData(int index, object? _target)
    {
        data = (IndentActive_ScoreReward)_target!;
        RefreshView();
    }

    public override void RefreshView()
    {
        // Capped at the goal, so 130 points towards 100 read 100/100. The tests below still hold,
        // as they only ask whether the goal is reached.
        int score = Math.Min(system.GetMyScore(), data.NeedScore);
        titleT.Text = LanguageConfig.Format("获得积分", data.NeedScore);
        // A goal of 0 gives 0 / 1, an empty bar, instead of NaN.
        progress.Value = (float)score / Math.Max(1, data.NeedScore);
        progressT.Text = $"{score}/{data.NeedScore}";
        noFinishTag.Active = score < data.NeedScore;
        finishedTag.Active = system.IsClaimed(data);
        btnFunc.Object.Active = system.TaskHasRedpoint(data, score);
        itemList.ShowOffer(RewardSystem.ParseArray(data.Rewards), taken: system.IsClaimed(data));
    }
}
