namespace Kelvory.Art.Windows;

/// <summary>Names that windows ask for beside the skin's own: the same part, now and then at another size.</summary>
public static class Aliases
{
    private static readonly Dictionary<string, string> parts = new()
    {
        ["btn_green"] = "btn_single_line_green",
        ["btn_green_2l"] = "btn_double_line_green",
        ["ty_slider_green1"] = "bar_green",
        ["ty_slider_red1"] = "bar_red",
        ["ty_slider_office2"] = "bar_yellow",
        ["ty_slider_office3"] = "bar_red",
        ["progress_fg_yellow"] = "bar_yellow",
        ["progress_fg_green"] = "bar_green",
        ["main_pic_missiongreen"] = "row_claim",
        ["main_pic_gray"] = "row",
        ["main_pic_czdi"] = "hud",
        ["main_pic_czdired"] = "hud_red",
        ["manager_card_green"] = "ty_cardgreen",
        ["manager_card_blue"] = "ty_cardblue",
        ["manager_card_purple"] = "ty_cardpurple",
        ["manager_card_yellow"] = "ty_cardorange",
        ["ty_pic_cardgreen"] = "ty_cardgreen",
        ["ty_pic_cardblue"] = "ty_cardblue",
        ["ty_pic_cardpurple"] = "ty_cardpurple",
        ["ty_pic_cardyellow"] = "ty_cardorange",
        ["ty_card_kuangyellow"] = "ty_card_kuangorange",
        ["蓝色卡牌底板"] = "ty_cardblue",
        ["紫色卡牌底板"] = "ty_cardpurple",
        ["橙色卡牌底板"] = "ty_cardorange",
        ["地标奖励页签1"] = "row",
        ["地标奖励页签2"] = "row_claim",
        ["地标升级底板"] = "row",
        ["地标升级底板满级"] = "row_done",
        ["shop_icn_tap1"] = "ty_unselectImg",
        ["shop_icn_tap2"] = "ty_selectImg",
        ["iaa_plateblue"] = "panel_blue",
        ["iaa_platered"] = "panel_red",
        ["iaa_plateyellow"] = "panel",
        ["iaa_pic_lightblue"] = "rays",
        ["iaa_pic_lightyellow_"] = "rays",
        ["map_pic_namedi1"] = "quality_green",
        ["map_pic_namedi2"] = "quality_orange",
        ["map_pic_namedi3"] = "quality_grey",
        ["map_slider_box1"] = "ring_back",
        ["map_slider_box2"] = "ring_yellow",
        ["map_slider_box11"] = "ring_back",
        ["map_slider_box21"] = "ring_green",
    };

    public static IEnumerable<Slice> For(IReadOnlyCollection<Slice> skin) =>
        parts.Select(p => skin.First(s => s.Name == p.Value) with { Name = p.Key });
}
