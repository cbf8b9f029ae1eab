using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Displays;

/// <summary>The number that rises over a fighter who is hit or healed. It runs on real time.</summary>
public sealed class Battle_dam_txt : Component
{
    private const float StartHeight = 20, PeakHeight = 80, EndHeight = 130;
    private const float RiseSeconds = .3f, FadeSeconds = .4f;
    private const float PeakScale = 1.4f;

    /// <summary>A number makes way for others by moving up by at most so many lines, or is not shown.</summary>
    private const int MostLinesUp = 2;

    /// <summary>The room that a number needs at its largest.</summary>
    private static readonly Vector2 Room = new(116, 34);

    private static readonly Color Healing = Color.Parse("#c8ff51"), Skill = Color.Parse("#Fad344"),
        Critical = Color.Parse("#ec566e");

    /// <summary>The mark of a critical hit.</summary>
    public Image cir_img = null!;

    public Label dam_txt = null!;

    private Vector2 origin;
    private float age;

    public static (string Text, Color Color) Describe(Event_battle_show_hit_dam e) => e switch
    {
        { isSkill: true, dam: < 1 } => ("+" + NumberSuffix.GetDoubleString(-(double)e.dam), Healing),
        _ => ("-" + NumberSuffix.GetDoubleString(e.dam), e.isSkill ? Skill : e.isCir ? Critical : Color.White),
    };

    public void SetData(Event_battle_show_hit_dam e)
    {
        (origin, age) = (e.pos, 0);
        if (!FindRoom())
        {
            Despawn();
            return;
        }

        cir_img.Object.Active = e.isCir;
        (dam_txt.Text, dam_txt.Color) = Describe(e);
        Pose(StartHeight, 1);
    }

    // Without tweens: a skill raises dozens of numbers in one frame.
    protected override void OnUpdate()
    {
        age += Clocks.RealFrameTime * BattleModel.s_fight_speed;
        if (age < RiseSeconds)
        {
            float rise = OutQuad(age / RiseSeconds);
            Pose(float.Lerp(StartHeight, PeakHeight, rise), float.Lerp(1, PeakScale, rise));
        }
        else if (age < RiseSeconds + FadeSeconds)
        {
            float fade = OutQuad((age - RiseSeconds) / FadeSeconds);
            Pose(float.Lerp(PeakHeight, EndHeight, fade), float.Lerp(PeakScale, 0, fade));
        }
        else
        {
            Despawn();
        }
    }

    private static float OutQuad(float share) => share * (2 - share);

    private void Despawn() => GameApp.GetUtility<PoolUtility>().Despawner(this);

    private bool FindRoom()
    {
        for (int line = 0; line <= MostLinesUp; line++, origin.Y += Room.Y)
        {
            if (!CoversAnother())
                return true;
        }

        return false;
    }

    /// <summary>Whether another number rises from about the same position at about the same time.</summary>
    private bool CoversAnother()
    {
        var siblings = Object.Parent!.Children;
        for (int i = 0; i < siblings.Count; i++)
        {
            if (siblings[i].Get<Battle_dam_txt>() is { age: < RiseSeconds } other && other != this
                && Vector2.LessThanAll(Vector2.Abs(other.origin - origin), Room))
                return true;
        }

        return false;
    }

    private void Pose(float height, float scale) =>
        (Object.Position, Object.LocalScale) = (origin + new Vector2(0, height), new(scale));
}
