/*
 * Shows the current order's state in small: soldier rows while they are boarding, a countdown
 * during the battle, a line of text for an offer, a timeout or a finished order. OnUpdate polls
 * the state through RefreshView, which compares before it writes. The tags' animations start once
 * in OnStart, and from then on only the tags' visibility changes.
 */
using Kelvory.Game.Progression.Tutorial;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>The state of the order at a glance, on the home screen and over the order centre.</summary>
public sealed class IndentMiniContent : UIBase, IGuideTargets
{
    private const float PulseScale = 1.2f;

    [Node(".")] public Button selfBtn = null!;
    public SceneObject waitingContent = null!;
    public SceneObject workingContent = null!;
    public SceneObject otherContent = null!;
    public SceneObject newIndentTag = null!;
    public SceneObject finishTag = null!;
    public Label waitT = null!;
    public Label stateDescT = null!;
    [Node("workingContent")] public IndentDetailContent.SpendContent spendContent = new();

    private readonly Shown<(int State, long Seconds)> shown = new();

    public IEnumerable<GuideTarget> GuideTargets => [new(E_click_action.按钮_开启订单, selfBtn, new Vector2(0, -50))];

    /// <summary>May be called in every frame: it writes only what has changed.</summary>
    public override void RefreshView()
    {
        var state = CurrentState();
        // Stands before the check below, because boarding soldiers change the numbers but neither
        // the state nor the seconds. The rows do their own comparison.
        if (state == IndentState.Property)
            spendContent.Refresh(Current, discount: false, inMainContent: true);
        // Outside the battle the seconds count as 0, so that a passing second causes no rewriting
        // there.
        if (!shown.Changes(((int)state, state == IndentState.Battling ? SecondsLeft : 0)))
            return;

        workingContent.Active = state == IndentState.Property;
        waitingContent.Active = state == IndentState.Battling;
        // With no order at all, all three areas are hidden.
        otherContent.Active = state is IndentState.CanReceive or IndentState.Timeout or IndentState.Finished;
        newIndentTag.Active = state == IndentState.CanReceive;
        finishTag.Active = state == IndentState.Finished;
        waitT.Text = Time.TimeStringWithIcon(shown.Values.Seconds);
        stateDescT.Text = state switch
        {
            IndentState.CanReceive => ColorHelper.SetColor(LL("有新的订单可以接受"), "#ffde00"),
            IndentState.Finished => ColorHelper.SetColor(LL("订单已完成"), "#1eff00"),
            _ => LL("订单已超时"),
        };
    }

    protected override void OnStart()
    {
        Beckon(newIndentTag);
        Beckon(finishTag);
    }

    protected override void OnUpdate() => RefreshView();

    /// <summary>Pulses the glow of a tag, and its sign three times after each pause.</summary>
    private static void Beckon(SceneObject tag)
    {
        // The tag's first child must be the glow and its second the sign.
        var (glow, sign) = (tag.Children[0], tag.Children[1]);
        glow.ScaleTo(PulseScale, .5f).Forever(LoopKind.Yoyo);
        // One round lasts 3.2 seconds: a pause of 2, then three beats of 0.2 up and 0.2 down.
        var beats = sign.Sequence().Interval(2);
        for (int i = 0; i < 3; i++)
            beats.Append(sign.ScaleTo(PulseScale, .2f)).Append(sign.ScaleTo(1, .2f));
        beats.Forever();
    }
}
