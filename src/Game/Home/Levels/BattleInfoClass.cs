using Kelvory.Game.Battle;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Levels;

/// <summary>The battle power on the card of the home level.</summary>
[Record]
public sealed class BattleInfoClass
{
    public Label bvTxt = null!;

    public void Refresh() =>
        bvTxt.Text = NumberSuffix.GetDoubleString(GameApp.GetSystem<FightSystem>().GetAllOnlinePower());
}
