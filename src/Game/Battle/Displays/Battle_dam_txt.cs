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

    private const float LineHeight = 36;

    /// <summary>The height of the digits with their outline, on the field, which is drawn stretched.</summary>
    private const float TextHeight = 18;

    /// <summary>From this age on a number is so small that others need not avoid it.</summary>
    private const float LargeSeconds = .44f;

    /// <summary>How far apart the moments are at which two numbers are compared.</summary>
    private const float GlanceSeconds = .05f;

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

    /// <summary>Width and height of text and mark, at a scale of 1.</summary>
    private Vector2 extent;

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
        cir_img.Object.Active = e.isCir;
        (dam_txt.Text, dam_txt.Color) = Describe(e);
        extent = new(dam_txt.TextSize.X + (e.isCir ? cir_img.Box.Size.X : 0), TextHeight);
        if (FindRoom(mayHideHeroes: e.hitsHero))
            Pose();
        else
            Despawn();
    }

    // Without tweens: a skill raises dozens of numbers in one frame.
    protected override void OnUpdate()
    {
        age += Clocks.RealFrameTime * BattleModel.s_fight_speed;
        if (age < RiseSeconds + FadeSeconds)
            Pose();
        else
            Despawn();
    }

    private static float OutQuad(float share) => share * (2 - share);

    private void Despawn() => GameApp.GetUtility<PoolUtility>().Despawner(this);

    private bool FindRoom(bool mayHideHeroes)
    {
        for (int line = 0; line <= (isMajor ? MostLinesUpIfMajor : MostLinesUp); line++)
        {
            if (FindCovered(plainToo: !isMajor) == null && (mayHideHeroes || !HidesHero()))
            {
                while (FindCovered(plainToo: true) is { } plain)
                    plain.Despawn();
                return true;
            }

            origin.Y += LineHeight * size;
        }

        return false;
    }

    /// <summary>A number that this one would overlap on its way.</summary>
    private Battle_dam_txt? FindCovered(bool plainToo)
    {
        var siblings = Object.Parent!.Children;
        for (int i = 0; i < siblings.Count; i++)
        {
            if (siblings[i].Get<Battle_dam_txt>() is { } other && other != this
                && (plainToo || other.isMajor) && Meets(other))
                return other;
        }

        return null;
    }

    private bool Meets(Battle_dam_txt other)
    {
        for (float later = 0; other.age + later < LargeSeconds; later += GlanceSeconds)
        {
            if (AreaAt(later).Overlaps(other.AreaAt(other.age + later)))
                return true;
        }

        return false;
    }

    /// <summary>Whether it would lie over the head of a living hero when it is largest.</summary>
    private bool HidesHero()
    {
        var area = AreaAt(RiseSeconds);
        return GameApp.GetSystem<FightSystem>().fighters.Exists(
            fighter => fighter is { isHero: true, isDead: false } && area.Overlaps(fighter.Control.Look.Head));
    }

    private Rect AreaAt(float age)
    {
        var (position, scale) = PoseAt(age);
        return Rect.Around(position, extent * scale);
    }

    private (Vector2 Position, float Scale) PoseAt(float age)
    {
        float rise = OutQuad(Math.Min(age / RiseSeconds, 1));
        float fade = OutQuad(Math.Max((age - RiseSeconds) / FadeSeconds, 0));
        var way = new Vector2(rise * aside, rise * PeakHeight + fade * (EndHeight - PeakHeight));
        return (origin + way, float.Lerp(1, PeakScale, rise) * (1 - fade) * size);
    }

    private void Pose()
    {
        var (position, scale) = PoseAt(age);
        (Object.Position, Object.LocalScale) = (position, new(scale));
    }
}
