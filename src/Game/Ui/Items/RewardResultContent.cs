using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Ui.Items;

/// <summary>
/// Shows what the player has just been given. The slots pop in one by one; when it closes, which it may at any time,
/// each reward flies to its counter or button.
/// </summary>
public sealed class RewardResultContent : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IGuideTargets, ISample
{
    private const int LeastColumns = 4;
    private const int MostColumns = 5;
    private const float MostListHeight = 960;
    private const float PopScale = 3;
    private const float PopSeconds = .15f;
    private const float PopGap = .1f;

    private static readonly Vector2 TooltipOffset = new(0, 100);

    public ItemListView itemList = null!;

    /// <summary>The rewards that the template's preview shows.</summary>
    public string sample = "";

    [Node("frame/scroll")] private ScrollView scroll = null!;

    private List<RewardSystem.RewardData>? shown;

    /// <summary>Raised when this opening ends; the subscribers are then dropped.</summary>
    public event Action? Closed;

    /// <summary>What is shown. These are granted already.</summary>
    public List<RewardSystem.RewardData> rewards
    {
        get;
        set
        {
            field = value;
            // If the window is already open, no opening will refresh it.
            if (shown != null)
                RefreshView();
        }
    } = [];

    public IEnumerable<GuideTarget> GuideTargets =>
        [new(E_click_action.按钮_主页_限时活动_订单积分_任务_领奖_确认, Panel.ExitBtns[0])];

    /// <summary>Adds to what the popup shows in this opening: earlier rewards must still be seen, and fly.</summary>
    public void SetData(List<RewardSystem.RewardData> list) => rewards = [.. rewards, .. list];

    /// <inheritdoc cref="SetData(List{RewardSystem.RewardData})"/>
    public void SetData(RewardSystem.RewardData reward) => SetData([reward]);

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public override void OnInit()
    {
        itemList.AppendItemClickFunc += ShowDetail;
        // Once for all openings: no counter may show the gain before its icons land.
        ShowCounters();
    }

    public override void RefreshView()
    {
        // A window above it has closed: the slots are there and do not pop in again.
        if (shown == rewards)
            return;
        shown = rewards;
        itemList.Show(rewards);
        Arrange();
        Anim();
    }

    public override void OnClose()
    {
        EndAnim();
        GameApp.GetSystem<RewardSystem>().FlyGranted(shown ?? [], itemList.itemUIs);
        shown = null;
        rewards = [];
        audio_controller.Instance.Play("ui_common_reward");
        var closed = Closed;
        Closed = null;
        Failures.Raise(closed);
    }

    /// <summary>The first slot comes with the window; the others drop in after it.</summary>
    public void Anim()
    {
        EndAnim();
        for (int i = 1; i < rewards.Count; i++)
        {
            var slot = itemList.itemUIs[i];
            float delay = (i - 1) * PopGap;
            // While it is large and invisible, it would take the taps meant for its neighbours or for closing.
            slot.Show(false);
            slot.Object.LocalScale = new Vector2(PopScale);
            slot.CG.FadeTo(1, PopSeconds).Delay(delay).OnRealTime().WithId(itemList);
            slot.ScaleTo(1, PopSeconds).Delay(delay).OnRealTime().WithId(itemList).OnComplete(() =>
            {
                slot.Show(true);
                audio_controller.Instance.Play("ui_wheel_tick");
            });
        }
    }

    public void ShowSample()
    {
        rewards = RewardSystem.ParseArray(sample);
        RefreshView();
    }

    private void ShowDetail(InventoryItemUI slot, int index)
    {
        if (index < rewards.Count)
            UIManager.It.ShowRewardDataDetail(rewards[index], slot, TooltipOffset);
    }

    private void EndAnim()
    {
        Tweens.Kill(itemList);
        foreach (var slot in itemList.itemUIs)
        {
            slot.Object.LocalScale = Vector2.One;
            slot.Show(true);
        }
    }

    /// <summary>Rows of even length, in a frame as large as they need. It scrolls only if they do not fit.</summary>
    private void Arrange()
    {
        int count = Math.Max(rewards.Count, 1), rows = (count + MostColumns - 1) / MostColumns;
        var grid = itemList.itemContent.Get<GridGroup>()!;
        grid.Columns = (count + rows - 1) / rows;
        Layouts.RebuildNow(itemList.itemContent);
        float height = itemList.RT.Size.Y;
        var frame = scroll.Object.Parent!.Box!;
        float width = Math.Max(grid.Columns, LeastColumns) * (grid.CellSize.X + grid.Spacing.X) + grid.Spacing.X;
        frame.Size += new Vector2(width, Math.Min(height, MostListHeight)) - scroll.Viewport.Size;
        scroll.NormalizedPosition = Vector2.One;
        scroll.Enabled = scroll.Object.Get<Mask>()!.Enabled = height > MostListHeight;
    }
}
