/*
 * Links the order rules of IndentCore to the barracks and to a label on the map. UpdateFunc ticks
 * the rules' clock. An UpdateIndent event, or a load with an order in the state Property, goes
 * through HandOver to InstructBarracks, which sets or withdraws the barracks' task. The state
 * itself lives in the saved record.
 */
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Labels;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders;

/// <summary>The order centre: it ticks the order rules and links them to the barracks.</summary>
public sealed class IndentCenter : Area
{
    private const float TutorialDelay = .5f;

    public AreaTap headUIPrefab = null!;

    /// <summary>
    /// Whether the last instruction set a task. UpdateFunc needs it to withdraw the task when the
    /// state leaves Property without an UpdateIndent event, as when the last soldier arrives and
    /// BattleStart runs.
    /// </summary>
    private bool isDispatching;

    public IndentHeadUI headUI { get; } = new();

    /// <summary>The anchor of the label.</summary>
    public SceneObject headUIPoint => (View as FactoryView.IndentConfig)?.headUIPoint ?? center;

    public new IndentCore.IndentSaveData Data => Home.Data.Indents.Value;

    public IndentCore.IndentState state => Data.state;

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    private AreaBarrack? Barracks => Home.machines.GetValueOrDefault(ProductLine.MachineAreaID.兵营新) as AreaBarrack;

    public override void Init(Factory factory)
    {
        EventManager.instance.AddListener<UpdateIndent>(OnReceiveIndent, Life);
        headUI.Init(headUIPrefab.Object);
        headUI.go!.Get<AreaTap>()!.Area = this;
        headUI.Hide();
        Life.OnEnd(headUI.Destroy);
    }

    public override void OnLoad()
    {
        base.OnLoad();
        // No event announces an order that was already accepted in the saved game, so its task is
        // handed over here.
        if (state == IndentCore.IndentState.Property)
            HandOver().Forget();
    }

    public override void OnClick()
    {
        if (Unlocks.CheckForceOpen(E_unlock.引导_订单))
            UIManager.It.Open<IndentCenterContent>();
        else
            UIManager.It.ShowTips(LanguageConfig.Get("订单开启条件"));
    }

    /// <summary>Soldiers come as walkers; no product ever leaves from here.</summary>
    public override int ProductExit(int productId)
    {
        Log.Error("应该进不来了");
        return 0;
    }

    public override bool ToNextArea(int productId) => true;

    public override void UpdateFunc()
    {
        IndentCore.CheckClock();
        if (isDispatching && state != IndentCore.IndentState.Property)
            InstructBarracks();
    }

    protected override void OnLateUpdate()
    {
        if (GameApp.InitOver && Unlocks.CheckForceOpen(E_unlock.引导_订单))
            headUI.RefreshView(this);
    }

    private void OnReceiveIndent(UpdateIndent e) => HandOver().Forget();

    private async Task HandOver()
    {
        var guide = GameApp.GetSystem<GuideSystem>();
        if (guide._guideShow)
        {
            // The order may change during these waits. InstructBarracks reads the state only
            // afterwards, so an order given up meanwhile ends in a null task.
            await Wait.Until(() => !guide.HoldsOrderBack, Life);
            await Wait.Seconds(TutorialDelay, life: Life);
        }

        InstructBarracks();
    }

    /// <summary>Gives the barracks a copy of the requirements, in which they count the soldiers they send.</summary>
    private void InstructBarracks()
    {
        isDispatching = state == IndentCore.IndentState.Property;
        // IndentRequire is a struct, so the new list has counters of its own. They start from what
        // was already delivered; the saved completeNum grows only in AddProgress.
        Barracks?.SetTask(isDispatching ? [.. IndentCore.Current.requires] : null);
    }
}
