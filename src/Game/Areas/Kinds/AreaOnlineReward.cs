using Kelvory.Game.Home;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>The stand of the rewards for time played.</summary>
public sealed class AreaOnlineReward : Area
{
    public override void OnClick() => GameApp.GetUtility<UIUtility>().ShowNotOpenYet();
}
