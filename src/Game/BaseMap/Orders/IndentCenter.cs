using Kelvory.Game.Areas;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The area in which customers leave their orders.</summary>
public sealed class IndentCenter : Area
{
    public new IndentCore.IndentSaveData Data => Home.Data.Indents.Value;

    public IndentCore.IndentState state => Data.state;

    public override void OnClick() => GameApp.GetUtility<UIUtility>().ShowNotOpenYet();

    public override bool ToNextArea(int productId) => true;
}
