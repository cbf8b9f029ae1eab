namespace Kelvory.Game.Core;

/// <summary>
/// Turns the sprite names of the tables into sprites. A name is unique over all atlases, so the atlas that a caller
/// names does not narrow the search.
/// </summary>
public static class SpriteHelper
{
    public enum AtlasType
    {
        Common,
        ItemIcon,
        Battle,
        Home,
        Training,
        Indent,
        Instructor,
        Instructor_preview,
        Mail,
        Pass,
        Random_Reward,
        Shop,
        Task,
        Exploration,
        FactoryEvo,
        Arena,
        HeroPackage,
        PlayerHead,
        WorldHeadUI,
    }

    public static Sprite? btn_green => GetSprite("btn_single_line_green");

    public static Sprite? btn_yellow => GetSprite("btn_single_line_yellow");

    public static Sprite? btn_blue => GetSprite("btn_single_line_blue");

    public static Sprite? btn_red => GetSprite("btn_single_line_red");

    public static Sprite? btn_green_2l => GetSprite("btn_double_line_green");

    public static Sprite? btn_yellow_2l => GetSprite("btn_double_line_yellow");

    /// <summary>The sprite; none for an empty name, and none and an error in the log for an unknown one.</summary>
    public static Sprite? GetSprite(string? name, AtlasType atlasType = AtlasType.Common)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        var sprite = Sprites.Find(name);
        if (sprite == null)
            Log.Error($"【合图异常】{name}不存在");
        return sprite;
    }

    /// <summary>The frame of an item; the plain quality has none.</summary>
    public static Sprite? GetItemQualityBG(int quality) => GetSprite(quality switch
    {
        2 => "ty_item_base_green",
        3 => "ty_item_base_blue",
        4 => "ty_item_base_purple",
        5 => "ty_item_base_orange",
        _ => null,
    });

    public static Sprite? GetBtnBG(int type) => type switch
    {
        1 => btn_green,
        2 => btn_yellow,
        3 => btn_blue,
        4 => btn_red,
        _ => null,
    };
}
