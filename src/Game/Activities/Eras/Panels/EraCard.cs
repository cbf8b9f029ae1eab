using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Activities.Eras.Panels;

/// <summary>An era's picture and name with a line about it, or a padlock for one that cannot be entered.</summary>
public sealed class EraCard : UIBase
{
    private const int FirstPainted = 2;

    public Image iconImg = null!;
    public Label nameTxt = null!;
    public Label descTxt = null!;
    public SceneObject lockGo = null!;
    [Node("reached")] public SceneObject reachedShowGo = null!;

    /// <summary>The picture of an era; that of the nearest one for an era that is never played.</summary>
    public static Sprite? PictureOf(int era) =>
        SpriteHelper.GetSprite($"era_picture_{Math.Clamp(era, FirstPainted, EraProgress.MaxEvoLevel)}");

    /// <summary>Shows the era with its factor on all income.</summary>
    public void ShowIncome(EvolutionData? era) => Show(era, $"<sprite name=Coin>{LL("收入")} x{era?.IncomeIncrease}");

    /// <summary>Shows the era with its description.</summary>
    public void ShowStory(EvolutionData? era) => Show(era, era == null ? "" : LanguageConfig.Get(era.AgeDesKey));

    private void Show(EvolutionData? era, string line)
    {
        bool isKnown = era?.ID is >= 1 and <= EraProgress.MaxEvoLevel;
        (iconImg.Object.Active, lockGo.Active) = (isKnown, !isKnown);
        (nameTxt.Text, descTxt.Text) = isKnown ? (LanguageConfig.Get(era!.AgeNameKey), line) : ("?", "???");
        if (isKnown)
            iconImg.Sprite = PictureOf(era!.ID);
    }
}
