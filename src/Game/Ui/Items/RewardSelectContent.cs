/*
 * Keeps the player's pick as one index, from which slots, button and hint text are redrawn. OnInit
 * wires the slots and must run before SetData, which stores the choices, clears the pick and
 * draws. A toggle goes through Select, which redraws; the button hands the index to the callback
 * and closes the window. In preview the index stays -1, so the button only shows a tip.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Ui.Items;

/// <summary>Lets the player pick one of a few rewards, or only look at them.</summary>
public sealed class RewardSelectContent : UIPanelModule, ISample
{
    private const int SampleChoices = 9201;

    /// <summary>Each slot has a toggle.</summary>
    public ItemListView itemList = null!;

    public FuncButton btnFunc = null!;
    public Label tipsT = null!;

    private List<RewardSystem.RewardData> rewards = [];
    /// <summary>
    /// Index into rewards, or -1 while nothing is picked.
    /// </summary>
    private int select_index = -1;
    private bool preview;

    /// <summary>What there is to choose from.</summary>
    public IReadOnlyList<RewardSystem.RewardData> Rewards => rewards;

    public override void OnInit()
    {
        itemList.AppendItemClickFunc = (slot, i) => slot.ShowTooltip(rewards[i]);
        itemList.AppendItemUpdateDataFunc = (slot, index) =>
        {
            var toggle = slot.Object.GetBelow<Toggle>()!;
            // Quietly, because Select itself leads back here through RefreshView.
            toggle.SetQuietly(index == select_index);
            // Switching the picked toggle off clears the pick.
            toggle.SetListener(isOn => Select(isOn ? index : -1));
            if (index == select_index)
                slot.MarkSelected();
        };
    }

    /// <param name="rewards">The choices.</param>
    /// <param name="preview">If true, nothing can be picked.</param>
    /// <param name="callback">Gets the index of the confirmed choice.</param>
    public void SetData(List<RewardSystem.RewardData> rewards, bool preview, Action<int> callback)
    {
        (this.rewards, this.preview, select_index) = (rewards, preview, -1);
        btnFunc.AddListener(() =>
        {
            if (select_index < 0)
            {
                UIManager.It.ShowTips(preview ? LL("不可领取") : LL("请先选择奖励"));
                return;
            }

            callback(select_index);
            Panel.Close();
        });
        RefreshView();
    }

    public override void RefreshView()
    {
        itemList.Show(rewards);
        btnFunc.SetGray(select_index < 0);
        tipsT.Text = select_index >= 0 ? $"{LL("已选择")} {LL(ItemRows.Of(rewards[select_index].ID).NameKey)}"
            : preview ? LL("自选_预览")
            : LL("自选_详情");
    }

    public void ShowSample()
    {
        OnInit();
        SetData(GameApp.GetSystem<RewardSystem>().GetFromRewardConfig(SampleChoices, isRead: true), false, _ => { });
        // Picks the second reward, so the sample needs at least two.
        Select(1);
    }

    private void Select(int index)
    {
        if (preview)
            UIManager.It.ShowTips(LL("不可领取"));
        else
            select_index = index;
        // Needed in preview too: the tapped toggle has already switched, and redrawing from the
        // unchanged index turns it off again.
        RefreshView();
    }
}
