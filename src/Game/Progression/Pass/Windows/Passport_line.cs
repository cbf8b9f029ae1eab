/*
 * Draws one level in the pass window's list and handles taps on its rewards. UpdateData receives a
 * level's data, rebuilds the icons through SetData only when the data has changed, and then
 * refreshes their state from BattlePass and the save. Tap sends a claim command, raises the event
 * that offers the gold pass, or shows the item's details.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Progression.Pass.Windows;

/// <summary>One level of the battle pass: its free and its gold rewards, with the track between them.</summary>
public sealed class Passport_line : UIBase, LoopGridLayout.IListItem
{
    public const int flag_free = 1;
    public const int flag_gold = 2;

    public SceneObject item_free = null!;
    public SceneObject items_gold = null!;
    public Label levelT = null!;

    /// <summary>What lies over a level that is not reached.</summary>
    public SceneObject cover = null!;

    [Node("marker")] private Image marker = null!;
    [Node("trackAbove")] private SceneObject trackAbove = null!;
    [Node("trackBelow")] private SceneObject trackBelow = null!;

    /// <summary>
    /// Each icon is kept with its track, because lock, claimed and claimable states are worked out
    /// per track.
    /// </summary>
    private readonly List<(UI_award_icon Icon, int Track)> icons = [];
    private PassportUpgradeData _data = null!;

    public void Init(SceneObject datacontent)
    {
    }

    public void UpdateData(int index, object? _target)
    {
        // Compares references, so a mere refresh keeps the icons and only their state is redrawn
        // below.
        if (_target != _data)
            SetData((PassportUpgradeData)_target!);
        int level = BattlePass.Info.Level;
        bool isReached = _data.level <= level;
        levelT.Text = $"{_data.level}";
        marker.Sprite = SpriteHelper.GetSprite(isReached ? "btn_round_yellow" : "btn_round_grey");
        (cover.Active, trackAbove.Active, trackBelow.Active) = (!isReached, isReached, _data.level < level);
        _flushAwardShow();
    }

    /// <summary>Restarts the sparkle of the rewards that can be claimed.</summary>
    public void FlushLineShow()
    {
        foreach (var (icon, _) in icons)
            icon.FlushCanGetEffect();
    }

    private static bool IsLocked(int track) => track == flag_gold && !GameApp.GetModel<SaveModel>().passport_buy_gold;

    private void SetData(PassportUpgradeData data)
    {
        // Has to come before AddIcons, which looks up the rewards of _data.
        _data = data;
        icons.Clear();
        AddIcons(flag_free, item_free);
        AddIcons(flag_gold, items_gold);
    }

    private void AddIcons(int track, SceneObject holder)
    {
        foreach (var icon in GameApp.GetUtility<AwardUtility>().Replace(BattlePass.RewardOf(_data, track), holder))
        {
            icon.SetClickHandle(() => Tap(track, icon));
            icons.Add((icon, track));
        }
    }

    private void _flushAwardShow()
    {
        foreach (var (icon, track) in icons)
        {
            icon.GetLockImg().Active = IsLocked(track);
            icon.SetTaken(BattlePass.IsClaimed(_data, track));
            // Set before the flush that follows, so the effect restarts with the new state.
            icon.CanGetEffect = BattlePass.CanClaim(_data, track);
            icon.FlushCanGetEffect();
        }
    }

    private void Tap(int track, UI_award_icon icon)
    {
        // The lock is tested first, so a gold reward leads to the offer even on a level that is
        // not reached.
        if (IsLocked(track))
        {
            EventManager.instance.Raise(new PassportView.Event_showBuyGold());
        }
        else if (BattlePass.CanClaim(_data, track))
        {
            // One tap claims the whole track up to the level reached, not just the tapped reward.
            GameApp.SendCommand(track == flag_gold
                ? new Command_passport_getGoldAward_one_key()
                : new Command_passport_getFreeAward_one_key());
        }
        else
        {
            // Reached for claimed rewards and for levels still ahead; both show the item's
            // details.
            if (BattlePass.IsClaimed(_data, track))
                Log.Info("领取过奖励了");
            icon.ShowItemInfo();
        }
    }

    /// <summary>Rewards of the pass have been claimed.</summary>
    public sealed class Event_flushAfterGetAward : BaseEvent;
}
