namespace Kelvory.Game.Ui.Properties;

/// <summary>Formats the values of effects for the player.</summary>
public static class EffectCfgTool
{
    /// <summary>Such as +12%, -3.0s or +1.50K. Unit and sign come from the effect's show type alone.</summary>
    public static string ParamShow(double param, string show_type)
    {
        string number = Says("百分比") ? $"{Math.Round(param * 100):f0}%"
            : Says("秒") ? $"{param:f1}s"
            : NumberSuffix.GetDoubleString(param);
        return (Says("负数") ? "-" : "+") + number;

        bool Says(string word) => show_type.Contains(word, StringComparison.Ordinal);
    }
}
