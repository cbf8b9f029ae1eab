using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home;

// Rewards that fly across the screen.
public sealed partial class UIUtility
{
    private const int IconsInASecond = 20;

    /// <summary>Flies an item's icon to its counter or button. Nothing is granted.</summary>
    public void ShowAwardFly(int itemId, IPlaced from) =>
        GameApp.GetSystem<RewardSystem>().RewardFlyUIFunc(from, new RewardSystem.RewardData(itemId, 1));

    /// <summary>Flies every reward of a text, and grants them if asked to.</summary>
    public void ParseAwardFly(string award, IPlaced from, bool add2Game)
    {
        var system = GameApp.GetSystem<RewardSystem>();
        var rewards = RewardSystem.ParseArray(award);
        foreach (var reward in rewards)
            system.RewardFlyUIFunc(from, reward);
        if (add2Game)
            system.AddReward(rewards);
    }

    /// <summary>Flies a stream of icons from one screen position to another.</summary>
    public void FlyCoinPosToPos(Sprite? icon, Vector2 from, Vector2 to, float showtime)
    {
        var effect = UIManager.It.flyEffectPrefab.Copy(UIManager.It.GetLayerRoot(UILayer.top));
        if (icon != null)
            effect.SetIcon(icon, IconsInASecond);
        effect.Init(from, to, showtime);
    }
}
