using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Displays;

/// <summary>
/// The number that rises from above the life bar of a fighter who is hit or healed. It runs on real time.
/// </summary>
public sealed class Battle_dam_txt : Component
{
    private const float PeakHeight = 60, EndHeight = 110;
    private const float RiseSeconds = .3f, FadeSeconds = .4f;
    private const float PeakScale = 1.4f;

    /// <summary>Over a soldier it is smaller, as he is.</summary>
    private const float SoldierScale = .7f;

    /// <summary>From the top of a hero to the middle of his number, with his life bar in between.</summary>
    private const float Clearance = 50;

    /// <summary>A number makes way for others by moving up by at most so many lines, or is not shown.</summary>
    private const int MostLinesUp = 2, MostLinesUpIfMajor = 4;

    private const float LineHeight = 27;

    /// <summary>Two heroes' numbers that are nearer to each other overlap, though the field is drawn spread.</summary>
    private static readonly Vector2 Room = new(84, 26);

    private static readonly Color Healing = Color.Parse("#c8ff51"), Skill = Color.Parse("#Fad344"),
        Critical = Color.Parse("#ec566e");

    /// <summary>The mark of a critical hit.</summary>
    public Image cir_img = null!;

    public Label dam_txt = null!;

    /// <summary>Where it starts, and how far it moves aside.</summary>
    private Vector2 origin;

    private float aside;
    private float size;
    private float age;

    /// <summary>It tells of a skill, a heal or a critical hit. Plain hits give way to it.</summary>
    private bool isMajor;

    public static (string Text, Color Color) Describe(Event_battle_show_hit_dam e) => e switch
    {
        { isSkill: true, dam: < 1 } => ("+" + NumberSuffix.GetDoubleString(-(double)e.dam), Healing),
        _ => ("-" + NumberSuffix.GetDoubleString(e.dam), e.isSkill ? Skill : e.isCir ? Critical : Color.White),
    };

    public void SetData(Event_battle_show_hit_dam e)
    {
        (age, size, isMajor) = (0, e.hitsHero ? 1 : SoldierScale, e.isSkill || e.isCir);
        origin = e.pos with { Y = e.top + Clearance * size };
        aside = FieldZoom.AsideOf(e.pos, e.isEnemy);
        if (!FindRoom())
        {
            Despawn();
            return;
        }

        cir_img.Object.Active = e.isCir;
        (dam_txt.Text, dam_txt.Color) = Describe(e);
        Pose(0, 0, 1);
    }

    // Without tweens: a skill raises dozens of numbers in one frame.
    protected override void OnUpdate()
    {
        age += Clocks.RealFrameTime * BattleModel.s_fight_speed;
        if (age < RiseSeconds)
        {
            float rise = OutQuad(age / RiseSeconds);
            Pose(rise * aside, rise * PeakHeight, float.Lerp(1, PeakScale, rise));
        }
        else if (age < RiseSeconds + FadeSeconds)
        {
            float fade = OutQuad((age - RiseSeconds) / FadeSeconds);
            Pose(aside, float.Lerp(PeakHeight, EndHeight, fade), float.Lerp(PeakScale, 0, fade));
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
        for (int line = 0; line <= (isMajor ? MostLinesUpIfMajor : MostLinesUp); line++)
        {
            if (FindCovered(plainToo: !isMajor) == null)
            {
                while (FindCovered(plainToo: true) is { } plain)
                    plain.Despawn();
                return true;
            }

            origin.Y += LineHeight * size;
        }

        return false;
    }

    /// <summary>A number that rises to about the same position at about the same time.</summary>
    private Battle_dam_txt? FindCovered(bool plainToo)
    {
        var siblings = Object.Parent!.Children;
        for (int i = 0; i < siblings.Count; i++)
        {
            if (siblings[i].Get<Battle_dam_txt>() is { age: < RiseSeconds } other && other != this
                && (plainToo || other.isMajor) && IsClose(other))
                return other;
        }

        return null;
    }

    private bool IsClose(Battle_dam_txt other)
    {
        var distance = origin - other.origin + new Vector2(aside - other.aside, 0);
        return Vector2.LessThanAll(Vector2.Abs(distance), Room * (size + other.size) / 2);
    }

    private void Pose(float right, float up, float scale) =>
        (Object.Position, Object.LocalScale) = (origin + new Vector2(right, up), new(scale * size));
}
