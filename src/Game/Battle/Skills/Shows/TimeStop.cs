using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Skills.Shows;

/// <summary>
/// Shows the time stop of a hero's skill: it freezes the game and darkens all but the caster, for as long as the fight
/// rules let him hold the skill lock.
/// </summary>
public sealed class TimeStop : Component
{
    private const float Dimmed = .5f;

    /// <summary>The dark comes and goes this fast, so that skills in a row do not make the screen flicker.</summary>
    private const float FadeSeconds = .1f;

    private const float SpotlightDegreesPerSecond = 60;

    /// <summary>The ground is tinted, since a veil over it would be one more screen to fill in each frame.</summary>
    private static readonly Color DarkGround = Color.Parse("#74688c");

    public CanvasGroup shoot_time_panel = null!;
    public SceneObject spotlight = null!;
    public SkillBanner banner = null!;

    private Image ground = null!;

    /// <summary>The last caster. He stays bright while the dark fades.</summary>
    private Fighter_data? caster;

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>Called once, by the battle's window.</summary>
    public void shootTime_init(Image background)
    {
        ground = background;
        var overlay = shoot_time_panel.Object;
        overlay.Parent = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.ground);
        Life.OnEnd(overlay.Destroy);
        EventManager.instance.AddListener<BattleView.Event_flushShootTimeMask>(_ => _setShootTimeStart(), Life);
    }

    /// <summary>Called in every frame, after the fighters have had their step.</summary>
    public void _shootTime_update()
    {
        GameSpeed.Frozen = GameApp.GetModel<BattleModel>().battle_run && Rules._shootTimeRun && Rules.GetShootTimeRun();
        float step = Clocks.RealFrameTime / FadeSeconds;
        if (GameSpeed.Frozen || shoot_time_panel.Alpha > 0)
            Darken(Math.Clamp(shoot_time_panel.Alpha + (GameSpeed.Frozen ? step : -step), 0, 1));
    }

    /// <summary>Ends a time stop at once.</summary>
    public void _setShootTimeEnd()
    {
        (GameSpeed.Frozen, caster) = (false, null);
        Darken(0);
        banner.Hide();
    }

    private static void _setColorBlack(Fighter_control fighter, float darkness)
    {
        float light = float.Lerp(1, Dimmed, darkness);
        fighter.skeleton.Color = new(light, light, light, fighter.skeleton.Alpha);
    }

    private void _setShootTimeStart()
    {
        if (!Rules._shootTimeRun || Rules.CurrentShootTimeFighter is not { data: { } data } fighter)
            return;
        (GameSpeed.Frozen, caster) = (true, data);
        spotlight.Position = fighter.Look.Centre + FieldZoom.ShiftOf(fighter.Object);
        shoot_time_panel.Object.MoveToFront();
        banner.Show(data.skillId);
    }

    private void Darken(float darkness)
    {
        (shoot_time_panel.Alpha, shoot_time_panel.Object.Active) = (darkness, darkness > 0);
        ground.Color = Color.Lerp(Color.White, DarkGround, darkness);
        spotlight.LocalRotation += SpotlightDegreesPerSecond * Clocks.RealFrameTime;
        foreach (var data in Rules.fighters)
        {
            // One who has fallen may be back in his pool.
            if (data.Control.data == data)
                _setColorBlack(data.Control, data == caster ? 0 : darkness);
        }
    }
}
