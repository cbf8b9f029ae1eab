using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>
/// A stage on the chapter map: cleared, next or still ahead, perhaps with a chest or a special reward.
/// </summary>
public sealed class Battle_map_level_point : UIBase
{
    private const int ChestType = 1;
    private const int SpecialType = 2;

    public Label level_txt = null!;
    public Image icon_image = null!;
    public Image box_image = null!;
    public SceneObject ui_awardIcon_node = null!;
    public SceneObject ui_awardIcon_container = null!;

    /// <summary>The id of the stage.</summary>
    public int _mapId { get; private set; }

    public void init(int levelId, int mapType, string specialAward)
    {
        bool isCleared = levelId < Stages.NextId;
        _mapId = levelId;
        level_txt.Text = Stages.NameOf(levelId);
        icon_image.Sprite = SpriteHelper.GetSprite(
            isCleared ? "guanqia_rule" : levelId == Stages.NextId ? "map_icn_spot2" : "map_icn_spot5");
        box_image.Sprite = SpriteHelper.GetSprite(isCleared ? "map_box_open" : "map_box");
        box_image.Object.Active = mapType == ChestType;

        var awards = GameApp.GetUtility<AwardUtility>();
        awards.Despawner(ui_awardIcon_container);
        ui_awardIcon_node.Active = mapType == SpecialType && !isCleared;
        if (ui_awardIcon_node.Active && awards.ParseAwardsForUI(specialAward, ui_awardIcon_container) == 0)
            Log.Error($"【关卡配置错误】{levelId}关卡类型为2，缺少奖励数据");
    }

    /// <summary>Asks the chapter map to show the reward of a stage at a position on the screen.</summary>
    public sealed class EventBattleSelectShowPointInfo : BaseEvent
    {
        public int id;
        public Vector2 pos;
    }
}
