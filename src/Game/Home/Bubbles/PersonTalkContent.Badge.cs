/*
 * Runs the pooled bubble as a camp's badge from SetAreaData until ClearBadge. UpdateBadge follows
 * the stand, records presses and calls RefreshBadge at intervals; the flush event and the end of
 * an idle line call it too. RefreshBadge derives Status afresh and from it sets the income label,
 * the assign button and the face. Under noauto it also runs the idle clock, which now and then
 * replaces the face with a spoken line; _managerIsTalking keeps refreshes from disturbing that
 * line.
 */
using Kelvory.Engine.Input;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Bubbles;

// The badge at a camp's hero stand: the assigned hero and the income that he adds, or the offer to assign one.
public sealed partial class PersonTalkContent
{
    private const int FramesPerRefresh = 33;
    private const float LongestTap = 30;
    private const int IdleLineID = 39;
    /// <summary>
    /// Holds for the first line only; afterwards the CD of the line's table row takes over.
    /// </summary>
    private const int SecondsToFirstIdleLine = 30;

    private static readonly Vector2 OverStand = new(0, 1.3f);

    public Button PB_quick_set_instructor = null!;
    public Label PB_show_instructorAddIncome = null!;

    /// <summary>
    /// 0 while the bubble is not a badge; OnLateUpdate calls UpdateBadge only for other values.
    /// </summary>
    private int _areaId;
    private SceneObject? _standTrasform;
    private Button? quickSetHead;
    private SceneObject? quickSetHeadRedpoint;
    private Label? showAddIncome;
    private IncomeBasis? shownIncome;
    private Tween? spin;
    /// <summary>
    /// When the idle clock started, in seconds; 0 while it is not running.
    /// </summary>
    private long _lazySayTime;
    private bool _managerIsTalking;
    private int _managerSayingDuring = SecondsToFirstIdleLine;

    /// <summary>Where the press began; null if a popup was open then.</summary>
    private Vector2? _mousePostionCheck;

    public enum InstructorStatus
    {
        belock = 0,
        empty = 1,
        auto = 2,
        noauto = 3,
    }

    public InstructorStatus Status { get; private set; }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>Makes this the badge of a camp, until it is recycled.</summary>
    public void SetAreaData(int areaId, SceneObject stand)
    {
        (_areaId, _standTrasform) = (areaId, stand);
        // OnSpawned switches both off, and without them the assign button could not be tapped.
        group.BlocksPointer = group.Interactable = true;
        showAddIncome = UIBase.CreateInstance(PB_show_instructorAddIncome, Object);
        quickSetHead = UIBase.CreateInstance(PB_quick_set_instructor, Object);
        quickSetHeadRedpoint = quickSetHead.Object.Find("redPoint");
        quickSetHead.SetListener(() => QuickSet().Forget());
        quickSetHead.Sequence()
            .Append(quickSetHead.LocalMoveYTo(10, .3f))
            .Append(quickSetHead.LocalMoveYTo(-10, .6f))
            .Append(quickSetHead.LocalMoveYTo(0, .3f))
            .Forever();
        GameApp.RegisterEvent<Event_soonFlush>(_ => RefreshBadge(), Use);
        // Must come after the label and the button are created, as it uses both without a null
        // check.
        RefreshBadge();
    }

    private static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);

    private void ClearBadge()
    {
        // Every despawn comes through here, also that of a bubble over a walker, which has neither
        // button nor label.
        quickSetHead?.Object.DestroyNow();
        showAddIncome?.Object.DestroyNow();
        (_areaId, _standTrasform, Status) = (0, null, InstructorStatus.belock);
        (quickSetHead, quickSetHeadRedpoint, showAddIncome, shownIncome, spin) = (null, null, null, null, null);
        (_lazySayTime, _managerIsTalking, _managerSayingDuring) = (0, false, SecondsToFirstIdleLine);
    }

    private void UpdateBadge()
    {
        // Without a stand the badge stays where it was last.
        if (_standTrasform.Exists())
            Object.Position = _standTrasform.Position + OverStand;
        // A press under an open popup stores null, so QuickSet opens nothing for it.
        if (Pointer.WasPressed)
            _mousePostionCheck = GameApp.GetUtility<UIUtility>().CheckAnyPopPanelOpen() ? null : Pointer.Position;
        if (Clocks.Frame % FramesPerRefresh == 0)
            RefreshBadge();
    }

    /// <summary>
    /// Opens the plan window only if the pointer moved no more than LongestTap between press and
    /// release, so dragging the map from the button does not count as a tap.
    /// </summary>
    private async Task QuickSet()
    {
        // The press of a quick tap comes in the same frame, and is only recorded at its end.
        var released = Pointer.Position;
        await Wait.Frame(Use);
        if (_mousePostionCheck is { } pressed && Vector2.Distance(pressed, released) <= LongestTap)
            InstructorPlanContent.Open(_areaId);
    }

    private void RefreshBadge()
    {
        bool hasManager = InstructorUtil.AreaHasPlan(_areaId, out int manager);
        // The first case that holds wins. Both managed states imply a plan, so manager is used
        // only when AreaHasPlan has found one.
        Status = Home.RankOf(_areaId) < 1 ? InstructorStatus.belock
            : !hasManager ? InstructorStatus.empty
            : InstructorUtil.CanAutoTraining(_areaId) ? InstructorStatus.auto
            : InstructorStatus.noauto;
        bool isManaged = Status is InstructorStatus.auto or InstructorStatus.noauto;
        showAddIncome!.Object.Active = isManaged;
        if (isManaged)
            ShowIncome(manager);
        _showQuickSetManager(Status == InstructorStatus.empty && IsOpen(E_unlock.引导_经理抽奖));

        // Automatic training stops the idle clock, so a later return to noauto waits the full time
        // again.
        if (Status == InstructorStatus.auto)
            _lazySayTime = 0;
        else if (Status == InstructorStatus.noauto)
            CountIdleTime();
        // Checked after CountIdleTime, which may just have started a line. Going on would set the
        // alpha in the middle of a fade and hide the text behind the face.
        if (_managerIsTalking && Status == InstructorStatus.noauto)
            return;
        group.Alpha = Status == InstructorStatus.belock ? 0 : 1;
        _setManagerHead(isManaged && IsOpen(E_unlock.士兵偷懒));
    }

    private void ShowIncome(int manager)
    {
        double income = TrainingUtil.GetMachineIncome_PerMin(Home, _areaId, calc_boost: true);
        var basis = new IncomeBasis(manager, Home.ManagerDatas[manager], income, LanguageConfig.CurrentLanguage);
        // Refreshes come often, so the effect and the text are worked out again only when
        // something they depend on has changed.
        if (shownIncome == basis)
            return;
        shownIncome = basis;
        InstructorUtil.GetEffect(Home, manager, 1, out _, out double effect);
        // Takes the income as already multiplied by effect + 1 and returns the hero's part of it:
        // with an effect of 0.5, an income of 150 gives 50, on top of 100 without him.
        double share = effect * income / (effect + 1);
        showAddIncome!.Text = $"<sprite name=Coin>+{NumberSuffix.GetDoubleString(share)}{LanguageConfig.Get("每分钟")}";
    }

    private void _showQuickSetManager(bool show)
    {
        quickSetHead!.Object.Active = show;
        quickSetHeadRedpoint!.Active = show && InstructorUtil.HasUnplanned(TrainingUtil.GetTrainingType(_areaId));
    }

    private void _setManagerHead(bool show)
    {
        bool isAuto = Status == InstructorStatus.auto;
        ShowIcon(!show ? null : isAuto ? Sprites.Get("face_auto") : Sprites.Get("face_noauto"));
        if (show && isAuto)
        {
            // Repeated refreshes keep the one running tween instead of stacking new ones.
            spin ??= Icon.RotateTo(-360, 2).Ease(Ease.Linear).Forever();
            return;
        }

        // The rotation is reset too, or the face would stay tilted at the angle where the spin
        // ended.
        spin?.Kill();
        (spin, Icon.Object.LocalRotation) = (null, 0);
    }

    private void CountIdleTime()
    {
        long now = GameControl.It.GetCurrentTime_s();
        if (_lazySayTime == 0)
            _lazySayTime = now;
        // The first call has just set the start, so the difference is 0 and it returns. With 30
        // seconds to wait, the line comes at 31.
        if (now - _lazySayTime <= _managerSayingDuring || _managerIsTalking)
            return;
        // The next wait counts from the start of this line, not from its end.
        _lazySayTime = now;
        _showManagerLazy().Forget();
    }

    private async Task _showManagerLazy()
    {
        var line = TableManager.It.table.BubbleDataByID[IdleLineID];
        (_managerIsTalking, _managerSayingDuring) = (true, line.CD);
        if (await FadeInText(LanguageConfig.Get(line.DescKey)))
            await Stay(3, .1f, .11);
        // Must be cleared before the refresh, which would otherwise return early and leave the
        // badge faded out.
        _managerIsTalking = false;
        RefreshBadge();
    }

    /// <summary>Sent through the root when a hero has been put into a camp: all badges show it at once.</summary>
    public sealed class Event_soonFlush;

    /// <summary>Everything that the income text depends on.</summary>
    private readonly record struct IncomeBasis(
        int Manager, FactoryData.ManagerData Grade, double Income, SystemLanguage Language);
}
