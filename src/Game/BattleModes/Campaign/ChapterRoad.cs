using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Geometry;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>
/// The scrolling part of the chapter map: the road, its stage points, and the marks on the next stage.
/// </summary>
public sealed class ChapterRoad : Component
{
    private const float TileHeight = 1920;
    private const int PointsPerTile = 8;
    private const int Pictures = 5;

    /// <summary>The lowest positions of the road stay empty, because the window's buttons cover them.</summary>
    private const int EmptyPositions = 3;

    /// <summary>How much of the last tile lies beyond the end of the scroll view.</summary>
    private const float TopCut = .4f;

    private const float BobSeconds = .6f;
    private const float IconScale = .8f;
    private const float BubbleMargin = 24;
    private static readonly Vector2 ArrowOffset = new(0, 40);
    private static readonly Vector2 BubbleOffset = new(0, -100);

    [Node(".")] public ScrollView scrollRect = null!;
    public Box maps_container = null!;
    public Image tilePrefab = null!;
    public Battle_map_level_point pointPrefab = null!;
    public Box currentFightArrow = null!;
    public SceneObject currentFightArrow_move_arrow = null!;

    /// <summary>The bubble with the reward of the next stage.</summary>
    public Box infoPanel_point = null!;

    public Box infoPanel_bg = null!;
    public SceneObject award_container = null!;

    private int infoStage;

    /// <summary>The points of the shown chapter, from the lowest up.</summary>
    public IEnumerable<Battle_map_level_point> Points => points.Shown;

    private static AwardUtility Awards => GameApp.GetUtility<AwardUtility>();

    private CopyList<Image> tiles => field ??= new(tilePrefab);

    private CopyList<Battle_map_level_point> points => field ??= new(pointPrefab);

    /// <summary>
    /// Builds the road of a chapter and scrolls to the next stage, or to the bottom in other chapters.
    /// </summary>
    public void Show(int chapter)
    {
        var stages = Stages.Of(chapter);
        float length = (float)stages.Count / PointsPerTile + 1;
        string picture = $"map_chapter_{(chapter - 1) % Pictures + 1}";
        maps_container.SetHeight(Math.Max(1, length - TopCut) * TileHeight);
        tiles.Show(Enumerable.Range(0, (int)Math.Ceiling(length)), (tile, index) =>
        {
            tile.Sprite = Sprites.Get(picture);
            tile.Box.AnchoredPosition = new Vector2(0, index * TileHeight);
        });
        points.Show(stages.Index(), (point, stage) =>
        {
            var (tile, index) = Math.DivRem(stage.Index + EmptyPositions, PointsPerTile);
            var onTile = ScenePoints.At("map_chapter_*", $"stage_{index + 1}");
            point.RT.AnchoredPosition = new Vector2(onTile.X, (tile + 1) * TileHeight - onTile.Y);
            point.init(stage.Item.ID, stage.Item.LevelType, stage.Item.level_nodeReward);
        });
        MarkNextStage(Points.FirstOrDefault(point => point._mapId == Stages.NextId));
    }

    /// <summary>Lets the arrow bob while the life lasts.</summary>
    public void Animate(Life life) => currentFightArrow_move_arrow.Sequence()
        .Append(currentFightArrow_move_arrow.LocalMoveYTo(111, BobSeconds))
        .Append(currentFightArrow_move_arrow.LocalMoveYTo(48, BobSeconds))
        .Forever().OnRealTime().During(life);

    /// <summary>Shows the reward in the bubble again: its coins follow the income.</summary>
    public void RefreshReward()
    {
        if (infoPanel_point.Object.Active)
            _showInfo(infoStage, infoPanel_point.Object.Position - BubbleOffset);
    }

    protected override void OnCreate() =>
        EventManager.instance.AddListener<Battle_map_level_point.EventBattleSelectShowPointInfo>(
            e => _showInfo(e.id, e.pos), Life);

    private void MarkNextStage(Battle_map_level_point? point)
    {
        currentFightArrow.Object.Active = infoPanel_point.Object.Active = point != null;
        float height = point?.RT.AnchoredPosition.Y ?? 0;
        float way = Math.Max(1, maps_container.Size.Y - TileHeight);
        scrollRect.NormalizedPosition = new Vector2(0, Math.Clamp((height - TileHeight / 2) / way, 0, 1));
        if (point == null)
            return;
        currentFightArrow.Object.Position = point.Object.Position + ArrowOffset;
        _showInfo(point._mapId, point.Object.Position);
    }

    private void _showInfo(int id, Vector2 position)
    {
        infoStage = id;
        Awards.Despawner(award_container);
        Awards.ParseAwardsForUI(Stages.Find(id)!.Award, award_container, IconScale);
        infoPanel_point.Object.Active = true;
        infoPanel_point.Object.Position = position + BubbleOffset;

        // A wide bubble moves towards the middle as far as it must to stay on the screen.
        Layouts.RebuildNow(infoPanel_bg.Object);
        float half = infoPanel_bg.Size.X / 2 + BubbleMargin;
        float shift = Math.Clamp(position.X, half, Screen.Size.X - half) - position.X;
        infoPanel_bg.AnchoredPosition = infoPanel_bg.AnchoredPosition with { X = shift };
    }
}
