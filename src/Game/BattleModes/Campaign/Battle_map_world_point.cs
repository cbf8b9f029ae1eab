namespace Kelvory.Game.BattleModes.Campaign;

/// <summary>A continent on the world map: passed, current or locked.</summary>
public sealed class Battle_map_world_point : UIBase
{
    /// <summary>The chapter, from 1.</summary>
    public int mapId;

    [Node(".")] public Button clickBtn = null!;
    public Label level_txt = null!;
    public Image name_bg = null!;
    public Image icon_image = null!;

    public void Init()
    {
        var (plate, icon) = mapId.CompareTo(Stages.Chapter) switch
        {
            < 0 => ("map_pic_namedi1", "map_pic_tage1"),
            0 => ("map_pic_namedi2", "map_pic_tage2"),
            > 0 => ("map_pic_namedi3", "map_pic_tage3"),
        };
        level_txt.Text = Stages.ContinentName(mapId);
        name_bg.Sprite = SpriteHelper.GetSprite(plate);
        icon_image.Sprite = SpriteHelper.GetSprite(icon);
        icon_image.Object.LocalScale = Vector2.One;
    }

    /// <summary>Lets the icon pulse while the life lasts.</summary>
    public void Pulse(Life life) => icon_image.Sequence()
        .Append(icon_image.ScaleTo(1.1f, .3f)).Append(icon_image.ScaleTo(.9f, .2f)).Append(icon_image.ScaleTo(1, .1f))
        .Forever().OnRealTime().During(life);
}
