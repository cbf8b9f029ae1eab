/*
 * Keeps the choice in the save and lets the button only mirror it. Toggle must write the flag
 * before _flushBtnsStatus, which reads it back.
 */
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Hud;

/// <summary>Switches automatic skills on and off. The choice is saved.</summary>
public sealed class AutoButton : Component
{
    private const float DegreesPerSecond = -90;

    public SceneObject on = null!;
    public SceneObject arrows = null!;
    public SceneObject label = null!;

    public void Toggle()
    {
        var save = GameApp.GetModel<SaveModel>();
        save.battle_skill_auto = !save.battle_skill_auto;
        _flushBtnsStatus();
    }

    public void _flushBtnsStatus()
    {
        on.Active = arrows.Active = GameApp.GetModel<SaveModel>().battle_skill_auto;
        label.Active = !on.Active;
    }

    protected override void OnUpdate()
    {
        // The angle comes from the clock, not from the last frame: after 5 seconds -450 becomes
        // -90, as the remainder keeps its sign.
        if (arrows.Active)
            arrows.LocalRotation = (float)(Clocks.RealNow * DegreesPerSecond % 360);
    }
}
