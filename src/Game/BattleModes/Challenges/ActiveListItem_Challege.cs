using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>A challenge dungeon's row in the list of activities.</summary>
public sealed class ActiveListItem_Challege : UIBase
{
    [Node(".")] public Button btnFunc = null!;
    public Image banner = null!;
    public Label nameT = null!;
    public Label lvT = null!;
    public Image ticket = null!;
    public Label leftCountT = null!;
    public SceneObject lockedTag = null!;
    public Label lockedT = null!;
    public SceneObject dot = null!;

    public ChallegeSystem.ChallegeType challegeType { get; private set; } = ChallegeSystem.ChallegeType.Type1;

    private static ChallegeSystem Challenges => GameApp.GetSystem<ChallegeSystem>();

    public void Init(ChallegeSystem.ChallegeType type)
    {
        challegeType = type;
        btnFunc.Clicked += () =>
        {
            if (Challenges.IsUnlocked(type, out string tips))
                UIManager.It.Open<ChallegeContent>()?.SetData(type);
            else
                UIManager.It.ShowTips(tips);
        };
    }

    public override void RefreshView()
    {
        banner.Sprite = Sprites.Get($"banner_challenge_{(int)challegeType}");
        nameT.Text = LL($"挑战{(int)challegeType}");
        lvT.Text = ChallegeContent.NameOf(Challenges.GetCfg(challegeType, Challenges.GetData(challegeType).CurrentLv));
        ticket.Sprite = ItemRows.Of(Challenges.GetCostID(challegeType)).Icon();
        leftCountT.Text = $"{Challenges.Tickets(challegeType)}";
        lockedTag.Active = !Challenges.IsUnlocked(challegeType, out string tips);
        lockedT.Text = tips;
        dot.Active = Challenges.HasRedPoint(challegeType);
    }
}
