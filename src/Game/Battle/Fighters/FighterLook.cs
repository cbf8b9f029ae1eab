using Kelvory.Engine.Animation;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Fighters;

/// <summary>What is seen of a fighter: its figure with skin, size and facing, and the ring and marks on it.</summary>
public sealed class FighterLook : Component
{
    /// <summary>How far below a unit's position its feet stand, whatever its size.</summary>
    private const float FeetBelow = 88;

    // Figures are drawn smaller than their art, soldiers most of all, so that heroes can be told apart in a crowd.
    private const float HeroScale = .72f;
    private const float SoldierScale = .58f;

    /// <summary>Small monsters that fight alone are drawn at least so tall, or soldiers would hide them.</summary>
    private const float LeastHeroHeight = 72;

    /// <summary>Half the width of a hero's head.</summary>
    private const float HalfHead = 30;

    /// <summary>The size of every unit in the boat show.</summary>
    private const float ShowSize = .5f;

    /// <summary>The colours of the rings.</summary>
    private static readonly Color EnemyColor = Color.Parse("#ff6a55"), OwnColor = Color.Parse("#6bd84f");

    [Node] private Figure skeleton = null!;
    [Node] private SceneObject foot_point = null!;
    [Node] private Image circle = null!;
    [Node] private SceneObject marks = null!;

    /// <summary>The horizontal scale with which the unit faces right.</summary>
    public float _baseScaleX { get; private set; } = 1;

    public bool FacesRight => Object.LocalScale.X > 0;

    /// <summary>Holds blasts and buff marks, and undoes the unit's size and mirroring for them.</summary>
    public SceneObject Marks => marks;

    /// <summary>Where shots leave the figure, in the scene; null for a figure that does not shoot.</summary>
    public Vector2? FirePoint => skeleton.FindPoint("fire");

    public Vector2 Feet => foot_point.Position;

    /// <summary>The top of the figure's head, in the scene.</summary>
    public Vector2 Top => skeleton.FindPoint("top") ?? Object.Position;

    /// <summary>The middle of the figure, in the scene.</summary>
    public Vector2 Centre => (Feet + Top) / 2;

    /// <summary>The upper half of the figure, in the scene.</summary>
    public Rect Head => new(Centre - new Vector2(HalfHead, 0), Top + new Vector2(HalfHead, 0));

    private static PoolUtility Pools => GameApp.GetUtility<PoolUtility>();

    /// <summary>Takes the model's figure. Enemies wear their own skin, except for the rivals of the arena.</summary>
    public void Dress(BattleModelData model, bool isEnemy)
    {
        skeleton.Skeleton = model.Model;
        bool isArena = GameApp.GetModel<BattleModel>().currentBattleMapData?.type
            == Battle_map_data.E_battleMapType.arena_fight;
        string hostile = model.Skin + "_e";
        skeleton.Skin = isEnemy && !isArena && skeleton.HasSkin(hostile) ? hostile : model.Skin;
        if (skeleton.Data == null)
            Log.Error("战斗人物动画异常");
    }

    /// <summary>Gives the figure the unit's size. It faces right, and is drawn as a soldier.</summary>
    public void Fit(Fighter_data unit)
    {
        _baseScaleX = unit.isIdle ? ShowSize : unit.size;
        foot_point.LocalPosition = new Vector2(0, -FeetBelow / (unit.isIdle ? 1 : unit.size));
        foot_point.LocalScale = new Vector2(unit.isIdle ? 1 : SoldierScale);
        Face(right: true);
    }

    /// <summary>Draws the unit larger, with a ring in its side's colour under its feet.</summary>
    public void ShowAsHero(bool isEnemy)
    {
        circle.Sprite = Sprites.Get(isEnemy ? "fihgt_pic_circlered" : "fihgt_pic_circlegreen");
        circle.Object.Active = true;
        float artHeight = (Top.Y - Feet.Y) / foot_point.LocalScale.Y;
        foot_point.LocalScale = new Vector2(Math.Max(HeroScale, LeastHeroHeight / artHeight));
        Face(FacesRight);
    }

    /// <summary>Shows whose hero it is, also where the crowd hides his ring.</summary>
    public void OutlineHero(bool isEnemy) => skeleton.Outline = isEnemy ? EnemyColor : OwnColor;

    /// <summary>Hides the ring and the outline.</summary>
    public void HideSide() => (circle.Object.Active, skeleton.Outline) = (false, null);

    public void Face(bool right)
    {
        Object.LocalScale = new Vector2(right ? _baseScaleX : -_baseScaleX, _baseScaleX);
        marks.LocalScale = foot_point.LocalScale / Object.LocalScale;
    }

    public void ShowBlast(E_hit_effect type, bool mirrored, float time)
    {
        var blast = Pools.Spawner(E_Pool.battle_boom, marks);
        (blast.Position, blast.LocalScale) = (Centre, new Vector2(mirrored ? -1 : 1, 1));
        blast.Get<Battle_boom>()!.SetDespawnedTime(type, time);
    }

    /// <summary>Returns the marks to their pools, and takes back any fading and darkening.</summary>
    public void Clear()
    {
        while (marks.Children is [.., var mark])
            Pools.Despawner(mark);
        skeleton.Color = Color.White;
    }
}
