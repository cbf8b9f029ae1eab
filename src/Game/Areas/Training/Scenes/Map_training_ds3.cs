using Kelvory.Engine.Animation;
using Kelvory.Game.BaseMap;

namespace Kelvory.Game.Areas.Training.Scenes;

/// <summary>Shows a shield bearer on a swing while a walker trains there.</summary>
public sealed class Map_training_ds3 : StationTimer
{
    /// <summary>At rest it stands at its parent's position.</summary>
    public Figure skeleton = null!;

    public float swayDistance = 1;

    /// <summary>Seconds there and back.</summary>
    public float swayDuration = 1;

    public Ease easeType = Ease.InOutSine;

    private Tween? swayTween;

    public Map_training_ds3() => training_type = MapParam.E_study_pos.盾兵3;

    protected override void OnCreate()
    {
        base.OnCreate();
        Show(false);
    }

    protected override void Show(bool training)
    {
        swayTween?.Kill();
        (skeleton.Enabled, skeleton.Object.LocalPosition) = (training, Vector2.Zero);
        if (training)
        {
            swayTween = skeleton.LocalMoveTo(new Vector2(swayDistance / 2, swayDistance / 3), swayDuration / 2)
                .Ease(easeType).Forever(LoopKind.Yoyo);
        }
    }
}
