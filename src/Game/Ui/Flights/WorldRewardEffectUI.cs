using Kelvory.Game.Ui.Animations;

namespace Kelvory.Game.Ui.Flights;

/// <summary>An icon and a count that pop up over something on the map, rise and go back to their pool.</summary>
public sealed class WorldRewardEffectUI : UIBase
{
    private const float PopSeconds = .4f;
    private const float Seconds = 1.5f;

    public CanvasGroup QCGC = null!;
    public Label QTxt_Count = null!;
    public Image QImg_Icon = null!;
    [Node(".")] public TweenAnims anim = null!;

    private Life? followedUse;
    private SceneObject? followed;
    private Vector2 offset;

    public void Show(Vector2 pos, Sprite? sprite, string desc)
    {
        followed = null;
        Object.Position = pos;
        QImg_Icon.Sprite = sprite;
        QTxt_Count.Text = desc;
        anim.PlayOn(Clock.Scaled);
        QCGC.Object.LocalScale = Vector2.Zero;
        QCGC.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
        RecycleLater().Forget();
    }

    /// <summary>Follows the object from now on; it stays where it is when that is destroyed or recycled.</summary>
    public void Follow(IPlaced worldPos, Vector2 offset) =>
        (followed, followedUse, this.offset) = (worldPos.Object, worldPos.Object.Use, offset);

    protected override void OnLateUpdate()
    {
        if (followed != null && followedUse is { IsOver: false })
            Object.Position = followed.Position + offset;
    }

    private async Task RecycleLater()
    {
        await Wait.Seconds(Seconds, Clock.Scaled, Use);
        anim.Stop();
        Pool.Recycle(this);
    }
}
