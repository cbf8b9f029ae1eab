namespace Kelvory.Game.Ui;

/// <summary>The colours that code gives to texts and buttons, and their tags in rich text.</summary>
public static class ColorHelper
{
    public static Color text_red { get; } = HtmlToColor("#f54b4c");

    public static Color text_green { get; } = HtmlToColor("#36872d");

    public static Color text_green_light { get; } = HtmlToColor("#46ff2d");

    public static Color text_white => Color.White;

    public static Color text_black { get; } = HtmlToColor("#636261");

    public static Color text_mini_title { get; } = HtmlToColor("#261910");

    public static Color text_context { get; } = HtmlToColor("#6C4940");

    public static Color btn_green { get; } = HtmlToColor("#89D127");

    public static Color btn_yellow { get; } = HtmlToColor("#FFB801");

    public static Color btn_blue { get; } = HtmlToColor("#299EF8");

    public static Color btn_red { get; } = HtmlToColor("#F67070");

    public static Color btn_gray => new(.5f, .5f, .5f);

    public static Color HtmlToColor(string text) => Color.Parse(text);

    /// <summary>"#rrggbb": the opacity is dropped.</summary>
    public static string ColorToHtml(Color colour) => (colour with { A = 1 }).ToString();

    public static string SetColor(string text, string htmlColour) => $"<color={htmlColour}>{text}</color>";

    public static string SetColor(string text, Color colour) => SetColor(text, ColorToHtml(colour));

    /// <summary>The colour of a price: red when the player cannot pay it, else the normal one or white.</summary>
    public static Color CurrencyIsEnough(bool enough, Color? normal = null) => enough ? normal ?? text_white : text_red;

    public static Color ColorByQuality(int quality) => HtmlToColor(quality switch
    {
        1 => "#FCF6E8",
        2 => "#5FCC87",
        3 => "#41B3F1",
        4 => "#995FCC",
        5 => "#FFBE3D",
        _ => "#FFFFFF",
    });
}
