/*
 * Fills one row of the ranking with an entry, its place and its background, and opens the entry's
 * heroes on a tap. UpdateData serves both the rows of the scrolling list and the player's pinned
 * row in ArenaContent, and it stores the entry that the tap handler uses later.
 */
using Kelvory.Game.BattleModes.Arena.Rules;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>A row of the ranking. A tap shows the entry's heroes.</summary>
public sealed class ArenaSortItem : UIBase, LoopGridLayout.IListItem
{
    [Node(".")] public Image bg = null!;
    [Node(".")] public Button btnDetail = null!;
    public Label indexT = null!;

    /// <summary>The medal of the first three ranks.</summary>
    public Image firstThreeShow = null!;

    public ArenaEntryUI entry = new();

    public ArenaSystem.ItemData? data { get; private set; }

    public void Init(SceneObject datacontent)
    {
    }

    public void UpdateData(int index, object? _target)
    {
        data = (ArenaSystem.ItemData)_target!;
        entry.Show(data);
        indexT.Text = $"{index + 1}";
        firstThreeShow.Sprite = Rivals.MedalOf(index);
        // A place shows either a medal or a number: index 0 has a medal, while index 3 has none
        // and shows 4.
        firstThreeShow.Object.Active = firstThreeShow.Sprite != null;
        indexT.Object.Active = firstThreeShow.Sprite == null;
        bg.Sprite = SpriteHelper.GetSprite(data.is_self ? "item_bg_yellow" : "item_bg_blue");
    }

    /// <summary>
    /// The handler reads data at the moment of the tap, so a row that was given another entry opens
    /// the one it shows now.
    /// </summary>
    protected override void OnCreate() =>
        btnDetail.Clicked += () => UIManager.It.Open<ArenaPlayerMassegeContent>()?.SetData(data!);
}
