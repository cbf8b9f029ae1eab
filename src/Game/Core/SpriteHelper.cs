namespace Kelvory.Game.Core;

/// <summary>
/// Turns the sprite names of the tables into sprites. A name is unique over all atlases, so an
/// <see cref="AtlasType"/> does not narrow the search.
/// </summary>
public static class SpriteHelper
{
    private static readonly Dictionary<string, Dictionary<string, Sprite>> Atlases = [];

    static SpriteHelper() => Loop.Restarted += Atlases.Clear;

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

    /// <summary>The sprite; null for an empty name. An unknown name is logged and returns null.</summary>
    public static Sprite? GetSprite(string? name, AtlasType atlasType = AtlasType.Common)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        var sprite = Sprites.Find(name);
        if (sprite == null)
            Log.Error($"【合图异常】{name}不存在");
        return sprite;
    }

    /// <summary>The sprite if that atlas holds it. Only a missing atlas is an error.</summary>
    public static Sprite? GetSprite(string name, string atlas)
    {
        var sprites = GetAtlas(atlas);
        if (sprites == null)
            Log.Error($"【合图集丢失】:{atlas}");
        return sprites?.GetValueOrDefault(name);
    }

    /// <summary>The sprites of an atlas, such as "ui", by their names; null if there is no such atlas.</summary>
    public static IReadOnlyDictionary<string, Sprite>? GetAtlas(string atlas_name)
    {
        if (!Atlases.TryGetValue(atlas_name, out var sprites))
            Atlases[atlas_name] = sprites = Sprites.InAtlas(atlas_name).ToDictionary(sprite => sprite.Name);
        return sprites.Count > 0 ? sprites : null;
    }

    /// <summary>Forgets the list of an atlas. Its pages stay for as long as they are drawn.</summary>
    public static void DisposeAtlas(string atlas_name) => Atlases.Remove(atlas_name);

    /// <summary>The frame of an item; the plain quality has no frame.</summary>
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
