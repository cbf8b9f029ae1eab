namespace Kelvory.Game.Ui.Effects;

/// <summary>Half of the banner before a battle: it slides in, meets the other half, stays and flies off.</summary>
public sealed class BattleStartUIEffect : Component
{
    private const float Beat = .05f;
    private const float JoltDegrees = 10;

    /// <summary>Shown while it slides in and stays.</summary>
    public SceneObject _icon_1 = null!;

    /// <summary>Shown while it leaves.</summary>
    public SceneObject _icon_2 = null!;

    /// <summary>Siblings that mark its start, the meeting and its exit.</summary>
    public SceneObject[] _points = [];

    public float comeDuration = .2f;

    /// <summary>Seconds from its start until it leaves.</summary>
    public float statyDuration = 1;

    public float fadeDuration = .2f;

    private bool hasCome;

    /// <summary>From just before the halves meet until they leave.</summary>
    public bool _onCollision { get; private set; }

    public bool _outGoing { get; private set; }

    public void InComing()
    {
        Reset();
        _icon_1.Active = hasCome = true;
        this.Sequence()
            .Append(this.LocalMoveXTo(_points[1].LocalPosition.X, comeDuration).Ease(Ease.OutQuad))
            .Append(this.PunchRotation(JoltDegrees, Beat).Ease(Ease.OutQuad))
            .Call(comeDuration - Beat, () => _onCollision = true)
            .Call(statyDuration, OutGoing);
    }

    public void OutGoing()
    {
        (_onCollision, _outGoing) = (false, true);
        this.Sequence()
            .Append(this.LocalMoveTo(_points[2].LocalPosition, fadeDuration).Ease(Ease.OutQuad))
            .Call(Beat, () => (_icon_1.Active, _icon_2.Active) = (false, true));
        FadeOut();
    }

    public void FadeOut() => _icon_2.CG().FadeTo(0, fadeDuration).Ease(Ease.Linear).OnComplete(ReSetting);

    /// <summary>Stops the animation and returns to its start.</summary>
    public void Reset()
    {
        _onCollision = false;
        ReSetting();
    }

    public void ReSetting()
    {
        this.KillTweens();
        _icon_2.KillTweens();
        Object.LocalPosition = _points[0].LocalPosition;
        Object.LocalRotation = 0;
        _icon_1.Active = _icon_2.Active = _outGoing = false;
        _icon_2.CG().Alpha = 1;
    }

    protected override void OnStart()
    {
        if (!hasCome)
            Reset();
    }
}
