using Kelvory.Game.BattleModes.Results;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Arena;

/// <summary>Shows how an arena fight has ended. The fight is settled and paid by then.</summary>
public sealed class ArenaResultContent : HandOverWindow, IOpensSilently, IGuideTargets, ISample
{
    private const float RewardScale = 1.3f;

    public SceneObject win_node = null!;
    public SceneObject lose_node = null!;
    public Label myName = null!;
    public Label myResult = null!;
    public Image myHead = null!;
    public Label enemyName = null!;
    public Label enemyResult = null!;
    public Image enemyHead = null!;
    public UI_award_icon award_Icon = null!;
    public Button btnBack = null!;

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_竞技场_结算_关闭, btnBack)];

    public void SetData(ArenaResultContentData data)
    {
        (win_node.Active, lose_node.Active) = (data.isWin, !data.isWin);
        (myName.Text, myHead.Sprite) = (data.myName, data.myHead);
        (enemyName.Text, enemyHead.Sprite) = (data.enemyName, data.enemyHead);
        myResult.Text = ScoreText(data.myScore, data.myScore_change, data.isWin);
        enemyResult.Text = ScoreText(data.enemyScore, data.enemyScore_change, !data.isWin);
        award_Icon.SetData(data.Reward, RewardScale);
    }

    public override void OnOpen() => ResultSounds.Play(isWin: win_node.Active);

    void ISample.ShowSample() => SetData(new ArenaResultContentData
    {
        myName = LL("我"),
        myHead = Sprites.Get("默认头像"),
        enemyName = LL("对手_8"),
        enemyHead = Sprites.Get("head_8"),
    });

    /// <summary>The score before the fight, and its change.</summary>
    private static string ScoreText(int score, int change, bool hasWon) => hasWon
        ? $"{score - change}   <color=green>+{change}</color>"
        : $"{score + change}   <color=red>-{change}</color>";

    /// <summary>Both sides of an arena fight. The scores are those after it; the changes have no sign.</summary>
    public sealed class ArenaResultContentData
    {
        public bool isWin = true;
        public Sprite? myHead;
        public string myName = "啊啊";
        public int myScore = 1000;
        public int myScore_change = 10;
        public Sprite? enemyHead;
        public string enemyName = "版本";
        public int enemyScore = 1000;
        public int enemyScore_change = 10;

        /// <summary>The fight pays an arena coin for each point that the player has won or lost.</summary>
        public RewardSystem.RewardData Reward => new(ArenaSystem.ArenaID, myScore_change);
    }
}
