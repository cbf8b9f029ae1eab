namespace Kelvory.Game.Ui.Effects;

/// <summary>The banner at the start of a battle: two letters that crash together.</summary>
public sealed class BattleStartUIControl : Component, ISample
{
    public BattleStartUIEffect _v = null!;
    public BattleStartUIEffect _s = null!;

    /// <summary>Shown while the letters touch.</summary>
    public SceneObject _income_effect = null!;

    /// <summary>Shown while they leave.</summary>
    public SceneObject _outgoing_effect = null!;

    public void Play()
    {
        _v.InComing();
        _s.InComing();
    }

    public void Reset()
    {
        _income_effect.Active = _outgoing_effect.Active = false;
        _v.Reset();
        _s.Reset();
    }

    public void ShowSample() => Play();

    protected override void OnUpdate()
    {
        _income_effect.Active = _v._onCollision || _s._onCollision;
        _outgoing_effect.Active = _v._outGoing || _s._outGoing;
    }
}
