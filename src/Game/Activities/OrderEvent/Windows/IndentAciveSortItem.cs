using Kelvory.Game.Config;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>A line of the ranking, or a step of the podium.</summary>
public sealed class IndentAciveSortItem : UIBase, LoopGridLayout.IListItem
{
    private static readonly string[] Medals = ["金牌", "银牌", "铜牌"];

    public Image indexBg = null!;
    public Label indexT = null!;
    public Image head = null!;
    public Label nameT = null!;
    public Label scoreT = null!;

    /// <summary>Shows the medal of a position, counted from 0; from the fourth on there is none.</summary>
    public static void ShowMedal(Image image, int position)
    {
        image.Sprite = SpriteHelper.GetSprite(Medals.ElementAtOrDefault(position));
        image.Object.Active = image.Sprite != null;
    }

    public void Init(SceneObject datacontent)
    {
    }

    public void ShowPlayer(IndentActiveSystem.Data? contest) =>
        UpdateData(contest?.MyIndex() ?? 0, contest?.items.Find(entry => entry.is_self));

    /// <summary>Shows an entry of the board, or hides the line for null.</summary>
    public void UpdateData(int index, object? _target)
    {
        Object.Active = _target != null;
        if (_target is not IndentActiveSystem.ItemData entry)
            return;
        var rival = entry.is_self ? null : TableManager.It.table.RobotBaseDataByID.GetValueOrDefault(entry.robotId);
        nameT.Text = entry.is_self ? PlayerName.Shown : LL(rival?.NameKey ?? "");
        head.Sprite = entry.is_self ? HeadUICtrl.Current() : SpriteHelper.GetSprite(rival?.IconName);
        (indexT.Text, scoreT.Text) = ($"{index + 1}", $"{entry.score}");
        ShowMedal(indexBg, index);
    }
}
