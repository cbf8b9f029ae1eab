using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The player's score on its way to the next milestone, and that milestone's first reward.</summary>
public sealed class IndentActiveProgressContent : UIBase
{
    private const float CountSeconds = 1;
    private const int RestFrames = 4;

    public Slider scoreSli = null!;
    public Label scoreT = null!;
    public InventoryItemUI rewardUI = null!;

    private float currentScore;

    /// <summary>The score of the next milestone; null when all are claimed.</summary>
    private int? goal;

    /// <param name="anim">Counts up from the score shown last, while the order panel waits.</param>
    public void UpdateScore(bool anim)
    {
        var contest = GameApp.GetSystem<IndentActiveSystem>();
        var next = TableManager.It.table.IndentActive_ScoreReward
            .ElementAtOrDefault(contest.GetData()?.rewarded_score_step_index ?? 0);
        (goal, rewardUI.Object.Active) = (next?.NeedScore, next != null);
        if (next != null)
            ItemListView.DefualtShowInventoryItem(rewardUI, RewardSystem.ParseArray(next.Rewards)[0], false);
        if (anim)
            ShowScoreAnim(contest.GetMyScore()).Forget();
        else
            ShowScore(contest.GetMyScore());
    }

    private async Task ShowScoreAnim(int score)
    {
        Hold(true);
        try
        {
            await Tweens.Number(currentScore, score, CountSeconds, ShowScore).Ease(Ease.Linear).For(this);
            await Wait.Frames(RestFrames, Life);
        }
        finally
        {
            Hold(false);
        }
    }

    private void Hold(bool isHeld)
    {
        UIManager.It.SetGlobalMask(isHeld, owner: this);
        UIManager.It.Find<IndentCenterContent>()?.BanAutoRefresh = isHeld;
    }

    private void ShowScore(float score)
    {
        currentScore = score;
        scoreSli.Value = goal > 0 ? score / goal.Value : 1;
        scoreT.Text = goal == null ? $"{score:f0}" : $"{score:f0}/{goal}";
    }
}
