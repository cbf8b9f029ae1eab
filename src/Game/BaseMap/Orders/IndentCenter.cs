using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The order centre: the clock of the order rules, and their link to the barracks.</summary>
public sealed class IndentCenter : Area
{
    private const float TutorialDelay = .5f;

    private bool isDispatching;

    public new IndentCore.IndentSaveData Data => Home.Data.Indents.Value;

    public IndentCore.IndentState state => Data.state;

    private AreaBarrack? Barracks => Home.machines.GetValueOrDefault(ProductLine.MachineAreaID.兵营新) as AreaBarrack;

    public override void Init(Factory factory) =>
        EventManager.instance.AddListener<UpdateIndent>(OnReceiveIndent, Life);

    public override void OnLoad()
    {
        base.OnLoad();
        if (state == IndentCore.IndentState.Property)
            HandOver().Forget();
    }

    public override void OnClick() => GameApp.GetUtility<UIUtility>().ShowNotOpenYet();

    public override bool ToNextArea(int productId) => true;

    public override void UpdateFunc()
    {
        IndentCore.CheckClock();
        if (isDispatching && state != IndentCore.IndentState.Property)
            InstructBarracks();
    }

    private void OnReceiveIndent(UpdateIndent e) => HandOver().Forget();

    private async Task HandOver()
    {
        if (GameApp.GetSystem<GuideSystem>()._guideShow)
            await Wait.Seconds(TutorialDelay, life: Life);
        InstructBarracks();
    }

    /// <summary>Gives the barracks a copy of the requirements, in which they count the soldiers they send.</summary>
    private void InstructBarracks()
    {
        isDispatching = state == IndentCore.IndentState.Property;
        Barracks?.SetTask(isDispatching ? [.. IndentCore.Current.requires] : null);
    }
}
