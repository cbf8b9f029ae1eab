/*
 * Sets two neighbouring levels side by side, with their point limits, their point qualities and
 * the energy reward of the higher one. Show fills and opens the card from the level rows and the
 * camp's quality lists; isReached changes just the title and the sound. The card is a part of
 * another window and is switched on and off through its own object.
 */
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>Compares a level of the camp with the next: as an outlook, or when that has just been reached.</summary>
public sealed class ExplorationLevelContent : UIBase, ISample
{
    public Label titleT = null!;
    public Label lv1T = null!;
    public Label lv2T = null!;
    public Label point1T = null!;
    public Label point2T = null!;
    public Image quality1Prefab = null!;
    public SceneObject qualityArrow = null!;
    public SceneObject qualityC2 = null!;
    public Image quality2Prefab = null!;
    public ItemListView rewardList = null!;
    public Button btnClose = null!;

    private CopyList<Image> qualityI1s => field ??= new(quality1Prefab);

    private CopyList<Image> qualityI2s => field ??= new(quality2Prefab);

    public void Show(int currentLv, bool isReached)
    {
        // The highest level has no next one to compare with, so a tip is shown and the card is not
        // opened.
        if (ExplorationRows.Level(currentLv + 1) is not { } next)
        {
            UIManager.It.ShowTips(LL("已达到最大等级"));
            return;
        }

        Object.Active = true;
        titleT.Text = isReached ? LL("探险_升级成功") : LL("探险_升级标题");
        (lv1T.Text, lv2T.Text) = ($"{currentLv}", $"{next.Lv}");
        (point1T.Text, point2T.Text) = ($"{ExplorationRows.Level(currentLv)!.MaxNum}", $"{next.MaxNum}");
        rewardList.Show([new(ExplorationSystem.EnargyID, next.RewardEnargy)]);
        var camp = GameApp.GetSystem<ExplorationSystem>();
        var (before, after) = (camp.GetLevelAllQualitys(currentLv), camp.GetLevelAllQualitys(next.Lv));
        qualityI1s.Show(before, DrawQuality);
        qualityI2s.Show(after, DrawQuality);
        // Compares the numbers of qualities, not their values: going from 3 to 4 shows the second
        // group, while 3 and 3 hides it together with the arrow.
        qualityArrow.Active = qualityC2.Active = before.Count != after.Count;
        if (isReached)
            audio_controller.Instance.Play("ui_unlock");
    }

    public void Close() => Object.Active = false;

    public void ShowSample()
    {
        // Leaves a closed card closed, so that the sample does not cover the window it belongs to.
        if (Object.Active)
            Show(6, isReached: false);
    }

    protected override void OnCreate() => btnClose.Clicked += Close;

    private static void DrawQuality(Image mark, int quality) => mark.Sprite = PointLooks.QualityMark(quality);
}
