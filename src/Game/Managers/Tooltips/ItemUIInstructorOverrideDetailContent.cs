using Kelvory.Game.Config;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Managers.Tooltips;

/// <summary>The bubble for a manager's card: who it is and what their skill does.</summary>
public sealed class ItemUIInstructorOverrideDetailContent : UIBase, ISample
{
    /// <summary>A manager's card is the item of this id plus the manager's.</summary>
    public const int CardIdBase = 1100;

    public Image portrait = null!;
    public Label nameT = null!;
    public Label descT = null!;
    public ItemUIDetailContent_InstructorSkill skill = null!;

    public void Show(int instructorId)
    {
        var card = ItemRows.Of(CardIdBase + instructorId);
        portrait.Sprite = card.Icon();
        nameT.Text = LanguageConfig.Get(card.NameKey);
        nameT.Color = ColorHelper.ColorByQuality(card.Quality);
        descT.Text = LanguageConfig.Get(card.DescriptionKey);
        skill.Show(instructorId);
    }

    public void ShowSample() => Show(1);
}
