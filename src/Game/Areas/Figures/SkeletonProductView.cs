/*
 * Drives a product's animation from two sources. OnShow looks up the Product above and the
 * animation bridge below, then subscribes to the product's state; each state change starts one
 * animation. While the state is Moving, OnUpdate takes over each frame and picks the walk and the
 * mirroring from the distance covered since the last frame. OnHide ends only the subscription, and
 * OnDestroy goes through it too.
 */
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.Shell.Culling;
using R3;

namespace Kelvory.Game.Areas.Figures;

/// <summary>
/// The figure of a <see cref="Product"/>: it plays what the product does and faces its direction of movement.
/// </summary>
public sealed class SkeletonProductView : Component, IModelView
{
    private const float LeastMove = .005f;

    [Optional] public Figure? skeleton;

    /// <summary>The names of the skeletons.</summary>
    public string initRole = "age2_pt", warrior = "age2_zs", shooter = "age2_ss", knight = "age2_ds";

    public bool usingWeapon;
    public bool usingBag;

    private IAnimBridge? anim;
    private Product? logic;
    private IDisposable? onChangeStateHandle;
    private Product.State last_state;
    private Vector2 lastPosition;

    public string GetSkeleton(SoldierType soldierType) => soldierType switch
    {
        SoldierType.Warrior => warrior,
        SoldierType.Shooter => shooter,
        SoldierType.Knight => knight,
        _ => initRole,
    };

    public void OnShow()
    {
        // Drops an earlier subscription first, so that showing twice in a row does not leave two
        // handlers.
        OnHide();
        (logic, anim, lastPosition) = (Object.GetAbove<Product>(), Object.GetBelow<IAnimBridge>(), Object.Position);
        skeleton?.ShowSlots(usingBag, "行李包", "背带");
        skeleton?.ShowWeapons(usingWeapon);
        OnUpdate();
        onChangeStateHandle = logic?.state.Subscribe(OnChangeState);
    }

    public void OnHide() => onChangeStateHandle?.Dispose();

    protected override void OnUpdate()
    {
        if (logic == null)
            return;
        logic.triggerTalk = false;
        var way = Object.Position - lastPosition;
        lastPosition = Object.Position;
        if (logic.state.Value != Product.State.Moving)
            return;
        // Only a step down by more than LeastMove counts as forward; sideways steps and standing
        // still play "MoveBack".
        anim?.Play(way.Y < -LeastMove ? "MoveForward" : "MoveBack", loop: true);
        if (Math.Abs(way.X) > LeastMove)
            skeleton?.Mirrored = way.X < 0;
    }

    protected override void OnDestroy() => OnHide();

    private void OnChangeState(Product.State state)
    {
        if (anim == null || state == last_state)
            return;
        last_state = state;
        // States without a case of their own use their name as the animation key and loop, while
        // Cheer, for example, plays "Cheer" once.
        var (key, loop) = state switch
        {
            Product.State.Idle => ("Stand", true),
            Product.State.Moving => ("MoveForward", true),
            Product.State.Dash => ("Run", false),
            Product.State.Hurt => ("Hited", false),
            Product.State.Jump or Product.State.Jump_SingleLeg or Product.State.Cheer => (state.ToString(), false),
            _ => (state.ToString(), true),
        };
        anim.Play(key, loop);
        if (state == Product.State.Idle)
            skeleton?.Mirrored = false;
    }
}
