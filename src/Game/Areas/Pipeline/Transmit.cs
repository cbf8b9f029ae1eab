using Kelvory.Game.BaseMap.Paths;

namespace Kelvory.Game.Areas.Pipeline;

/// <summary>
/// Moves one product. Only an explicit path is walked: the base has no pathfinding, so a product that is sent to a
/// point or to a waiting line never arrives.
/// </summary>
public sealed class Transmit : Component
{
    /// <summary>Map units a second.</summary>
    public const float WalkingSpeed = 1.5f;

    private const float NearEnough = .1f;

    private Action? finishCallback;
    private Product? pmono;
    private NodePathMover? mover;

    public int productId { get; private set; }

    public float speed { get; private set; }

    public bool finished { get; private set; }

    /// <summary>Does nothing, because there is no pathfinding.</summary>
    public void Init(int productId, Vector2 startPoint, Vector2 endPoint, Action finishCallback, float speed)
    {
    }

    /// <summary>Only tells the line that the product is coming.</summary>
    public void Init(int productId, Vector2 startPoint, Storage end, float speed) => end.PushMarking(productId);

    /// <summary>Walks the product along the points.</summary>
    public void Init(int productId, List<Vector2> useCustomPaths, Action? finishCallback, float speed)
    {
        (this.productId, this.finishCallback, this.speed) = (productId, finishCallback, speed);
        (finished, pmono, mover) = (false, null, null);
        InitInner(useCustomPaths);
    }

    /// <summary>Ends the move; further calls do nothing.</summary>
    public void Finish()
    {
        if (finished)
            return;
        (finished, mover) = (true, null);
        finishCallback?.Invoke();
        Rest().Forget();
    }

    protected override void OnUpdate()
    {
        if (mover == null || !pmono.Exists())
            return;
        pmono.state.Value = Product.State.Moving;
        if (Clocks.Scale != 0 && mover.Update(Clocks.FrameTime))
            Finish();
    }

    private void InitInner(List<Vector2> pathPoints)
    {
        if (pathPoints.Count == 0)
        {
            Finish();
            return;
        }

        Object.Position = pathPoints[0];
        Object.Active = true;
        pmono = Object.GetAbove<Factory>()!.GetProduct(productId);
        if (Vector2.Distance(pathPoints[0], pathPoints[^1]) >= NearEnough)
        {
            mover = new NodePathMover(pmono.Object, pathPoints, speed);
            return;
        }

        pmono.Object.Position = pathPoints[^1];
        Finish();
    }

    private async Task Rest()
    {
        await Wait.Frames(2, Life);
        // The callback may have sent the product on with this same mover.
        if (!finished)
            return;
        if (pmono?.state.Value == Product.State.Moving)
            pmono.state.Value = Product.State.Idle;
        Object.Active = false;
    }
}
