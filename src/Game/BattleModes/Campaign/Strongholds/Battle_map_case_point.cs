using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BattleModes.Campaign.Strongholds;

/// <summary>A stronghold on the chapter map. Its flag says whether it is owned, open or locked.</summary>
public sealed class Battle_map_case_point : UIBase
{
    private const string DefaultIcon = "castle";
    private static readonly Vector2 DefaultPosition = new(186, 600);

    [Node(".")] public Button clickBtn = null!;
    public Image icon = null!;
    public Image flag = null!;
    public Label lockT = null!;

    public bool IsOpen { get; private set; }

    public bool IsOwned { get; private set; }

    public void Show(Map_WorldBuffData row)
    {
        IsOpen = row.UnlockCondition < Stages.NextId;
        IsOwned = GameApp.GetModel<SaveModel>().battle_own_case_id.Contains(row.ID);
        RT.AnchoredPosition = PositionOf(row);
        icon.Sprite = IconOf(row);
        flag.Sprite = SpriteHelper.GetSprite(IsOwned ? "map_pic_flag1" : IsOpen ? "map_pic_flag2" : "map_pic_flag3");
        lockT.Text = IsOpen ? "" : LanguageConfig.Format("据点解锁条件", Stages.NameOf(row.UnlockCondition));
    }

    private static Vector2 PositionOf(Map_WorldBuffData row)
    {
        if (ConfigUtil.ToIntArray(row.Coordinates, ',') is [var x, var y])
            return new Vector2(x, y);
        Log.Error($"有据点{row.ID}没配坐标，用临时的代替");
        return DefaultPosition;
    }

    private static Sprite IconOf(Map_WorldBuffData row)
    {
        if (Sprites.Find(row.Icon) is { } sprite)
            return sprite;
        Log.Error($"据点{row.ID}图片异常，用100代替");
        return Sprites.Get(DefaultIcon);
    }
}
