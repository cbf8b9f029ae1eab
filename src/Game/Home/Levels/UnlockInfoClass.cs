/*
 * Shows one row of the unlock table as a title and slots of icon and text; Refresh settles
 * visibility first and fills the rest only if there is a row.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Home.Levels;

/// <summary>Up to three things that a home level unlocks.</summary>
public sealed class UnlockInfoClass : UIBase
{
    public Label titleT = null!;
    public List<ItemUI> items = [];

    /// <summary>Null hides it.</summary>
    public void Refresh(FactoryLevelUnlockUIData? config)
    {
        // Comparing a null level gives false, so this hides the block for a missing row as well as
        // for one above the highest level.
        Object.Active = config?.Level <= Const.FactoryMaxLevel;
        if (config == null)
            return;
        titleT.Text = config.Level + LL("星解锁");
        (string Icon, string Name)[] entries =
            [(config.Icon1, config.Name1), (config.Icon2, config.Name2), (config.Icon3, config.Name3)];
        foreach (var (item, (icon, name)) in items.Zip(entries))
        {
            item.root.Active = icon != "";
            if (icon != "")
                (item.iconImg.Sprite, item.descTxt.Text) = (SpriteHelper.GetSprite(icon), LL(name));
        }
    }

    [Record]
    public sealed class ItemUI
    {
        public SceneObject root = null!;
        public Image iconImg = null!;
        public Label descTxt = null!;
    }
}
