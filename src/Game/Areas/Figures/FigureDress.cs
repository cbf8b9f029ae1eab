using Kelvory.Engine.Animation;

namespace Kelvory.Game.Areas.Figures;

/// <summary>What the figures of the base wear and carry.</summary>
public static class FigureDress
{
    /// <summary>Puts on the skin of an era, if the figure has one.</summary>
    public static void WearEra(this Figure figure, int era)
    {
        string skin = $"Lv_0{era}";
        if (figure.HasSkin(skin))
            figure.Skin = skin;
    }

    /// <summary>The name of an animation, or of its unarmed variant if the figure has one.</summary>
    public static string Unarmed(this Figure figure, string usual, string unarmed) =>
        figure.HasAnimation(unarmed) ? unarmed : usual;

    public static void ShowWeapons(this Figure figure, bool shown) =>
        figure.ShowSlots(shown, "武器", "武器1", "武器2", "武器3");

    /// <summary>Slots that the figure lacks are ignored.</summary>
    public static void ShowSlots(this Figure figure, bool shown, params ReadOnlySpan<string> slots)
    {
        foreach (string slot in slots)
            figure.SetSlotAlpha(slot, shown ? 1 : 0);
    }
}
