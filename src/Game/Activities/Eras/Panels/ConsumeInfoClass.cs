using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>The two requirements of the next era, and the button that asks to enter it.</summary>
[Record]
public sealed class ConsumeInfoClass
{
    [Node(".")] public SceneObject consumeInfo = null!;
    public Label descTxt = null!;
    public Image descState = null!;
    public Label descTxt2 = null!;
    public Image descState2 = null!;
    public FuncButton changesBtn = null!;

    /// <summary>The first requirement that is not met, as a toast says it; null if both are met.</summary>
    public static string? Missing(EvolutionData next) =>
        !EraProgress.HasHomeLevel ? HomeLevelText($"{next.FactoryLevel}")
        : !EraProgress.HasLandmarkStep ? LandmarkText($"{LandmarkLevels(next)}")
        : null;

    /// <summary>Null hides the section.</summary>
    public void Refresh(EvolutionData? next)
    {
        consumeInfo.Active = next != null;
        if (next == null)
            return;
        descTxt.Text = HomeLevelText(Coloured(next.FactoryLevel, EraProgress.HasHomeLevel));
        descState.Sprite = Mark(EraProgress.HasHomeLevel);
        descTxt2.Text = LandmarkText(Coloured(LandmarkLevels(next), EraProgress.HasLandmarkStep));
        descState2.Sprite = Mark(EraProgress.HasLandmarkStep);
        changesBtn.bgImg.Look = EraProgress.CanEnterNext ? Look.Flow : Look.Grey;
    }

    /// <summary>The table names a step; the player knows it by the total level that reaches it.</summary>
    private static int LandmarkLevels(EvolutionData era) =>
        TableManager.It.table.LandmarkStepByStep.GetValueOrDefault(era.LandmarkLevel)?.NeedTotalLevel ?? 0;

    private static string HomeLevelText(string level) => LanguageConfig.Format("需要家园达到", level);

    private static string LandmarkText(string level) => LanguageConfig.Format("需要时代地标达到", $"Lv.{level}");

    private static string Coloured(int needed, bool isMet) =>
        ColorHelper.SetColor($"{needed}", isMet ? ColorHelper.text_green : ColorHelper.text_red);

    private static Sprite? Mark(bool isMet) => SpriteHelper.GetSprite(isMet ? "ty_icn_dagou" : "ty_icn_daca");
}
