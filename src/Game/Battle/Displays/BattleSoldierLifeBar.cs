using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Displays;

/// <summary>The life bar over a hurt fighter. It goes back to its pool when he dies or leaves the field.</summary>
public sealed class BattleSoldierLifeBar : Component
{
    private const float SoldierScale = .34f;

    /// <summary>From the top of the figure to the bar, at a hero's size.</summary>
    private const float Clearance = 2;

    /// <summary>A shorter trail would be hidden behind the life fill, and is not drawn.</summary>
    private const float LeastTrail = .01f;

    private static readonly Color EnemyColor = Color.Parse("#EF616E"), OwnColor = Color.Parse("#CEED42");

    public Image Fill = null!;
    public Image Fill_white = null!;

    /// <summary>The life in numbers. Only heroes show it; over a soldier it would be too small to read.</summary>
    public Label hpT = null!;

    public BuffIcons buffs = null!;

    private Fighter_control? _bindFighter;

    /// <summary>A fighter that is taken from its pool again has new data.</summary>
    private Fighter_data? boundData;

    private bool _isHero;
    private int shownLife;

    /// <summary>A bar from the pool, behind the numbers and projectiles of its layer.</summary>
    public static BattleSoldierLifeBar Spawn()
    {
        var layer = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.lifeBar);
        var bar = GameApp.GetUtility<PoolUtility>().Spawner(E_Pool.battle_soldierLifeBar, layer);
        bar.MoveToBack();
        return bar.Get<BattleSoldierLifeBar>()!;
    }

    public void bindFighter(SceneObject fighterGO, bool isHero)
    {
        (_isHero, hpT.Object.Active, shownLife) = (isHero, isHero, -1);
        Object.LocalScale = new(isHero ? 1 : SoldierScale);
        _bindFighter = fighterGO.Exists() ? fighterGO.Get<Fighter_control>() : null;
        boundData = _bindFighter?.data;
        if (boundData == null)
            return;
        Object.Layer = fighterGO.Layer;
        Fill.Color = boundData.isEnemy ? EnemyColor : OwnColor;
        Fill_white.FillAmount = 1;
        Show(_bindFighter!, boundData);
    }

    protected override void OnLateUpdate()
    {
        if (boundData is { life: > 0 } && _bindFighter?.data == boundData)
            Show(_bindFighter, boundData);
        else
            GameApp.GetUtility<PoolUtility>().Despawner(this);
    }

    private void Show(Fighter_control fighter, Fighter_data data)
    {
        Object.Position = new(fighter.Object.Position.X, fighter.Look.Top.Y + Clearance * Object.LocalScale.Y);
        if (_isHero && shownLife != data.life)
            (shownLife, hpT.Text) = (data.life, NumberSuffix.GetDoubleString(data.life));
        Fill.FillAmount = (float)data.life / data.maxLife;
        if (GameApp.GetModel<BattleModel>().battle_run)
            TrailingFill.Follow(Fill_white, Fill);
        else
            Fill_white.FillAmount = Fill.FillAmount;
        Fill_white.Enabled = Fill_white.FillAmount - Fill.FillAmount > LeastTrail;
        buffs.Show(fighter);
    }
}
