using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Widgets;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Chests;

/// <summary>The face of a card that gives a hero or his chips. Chips show how far they take him.</summary>
public sealed class ChestInstructorCard : UIBase
{
    public InstructorIconTable icon = null!;
    [Node(".")] public Image qualityBg = null!;
    public Image qualityTag = null!;
    public Image typeIcon = null!;
    public Label nameT = null!;
    public SceneObject newTag = null!;

    /// <summary>The picture of the chips, with their count.</summary>
    public Image chips = null!;

    public Label countT = null!;
    public Slider shipSlider = null!;
    public Label shipSliderT = null!;

    /// <summary>Shown when the chips suffice for the hero's next rank.</summary>
    public List<SceneObject> canUpgradeTags = [];

    public void Refresh(RewardSystem.RewardData data, bool isNew)
    {
        var item = ItemRows.Of(data.ID);
        int hero = item.TypeID, held = InstructorUtil.GetChipCount(hero), need = ChipsNeeded(hero);
        bool isChips = InstructorItems.IsChip(data.ID);
        icon.Show(hero);
        (qualityBg.Sprite, qualityTag.Sprite) = (HeroLooks.Card(hero), HeroLooks.QualityTag(hero));
        typeIcon.Sprite = HeroLooks.LineIcon(hero);
        newTag.Active = isNew;
        (chips.Object.Active, chips.Sprite, countT.Text) = (isChips, item.Icon(), $"x{data.CountToString()}");
        shipSlider.Object.Active = isChips && need > 0;
        shipSlider.Value = (float)held / Math.Max(1, need);
        shipSliderT.Text = $"{NumberSuffix.GetDoubleString(held)}/{NumberSuffix.GetDoubleString(need)}";
        canUpgradeTags.ForEach(tag => tag.Active = held >= need);
        nameT.Text = shipSlider.Object.Active ? "" : InstructorUtil.GetShowName(hero);
    }

    /// <summary>For the next rank, or to get a hero whom the player does not have.</summary>
    private static int ChipsNeeded(int hero)
    {
        int need;
        if (InstructorUtil.IsOwned(hero))
            InstructorUtil.CanUpgradeRank(SaveMgr.It.mainFactory, hero, out need, out _);
        else
            InstructorUtil.CanUnlock(SaveMgr.It.mainFactory, hero, out need);
        return need;
    }
}
