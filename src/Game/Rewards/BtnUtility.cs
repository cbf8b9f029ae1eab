using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards;

/// <summary>
/// The registry of the buttons that a hint's finger may point at. A window lists its own through
/// <see cref="ITargets"/>, and they are recorded shortly after it has opened.
/// </summary>
public sealed partial class BtnUtility
{
    private const int FramesToSettle = 10;
    private const float SecondsForRecruitment = .2f;
    private const int UnlockView = 0;
    private const int LevelsView = 1;

    private readonly Dictionary<E_btn, SceneObject> _btnDic = [];
    private readonly Dictionary<E_btn, string> _btnPanelNameDic = [];
    private int _viewStatus;

    /// <summary>The logic of a window that has buttons to point at.</summary>
    public interface ITargets
    {
        /// <summary>A button that the window does not have now may be null.</summary>
        IEnumerable<(E_btn Type, IPlaced? Button)> Targets { get; }
    }

    /// <summary>Stands for the landmark, which has no button on the screen. No finger can point at it.</summary>
    public Button? LandmarkButton { get; private set; }

    public void Init()
    {
        UIPanel.OnAnyOpenEnd += panel => BindWhenSettled(panel).Forget();
        LandmarkButton =
            _createTempBtnForClickTrack(E_unlock.时代地标, static () => UIManager.It.Open<AreaLandmarkUnlockContent>());
    }

    /// <summary>What the window of an area shows: 0 the offer to build it, 1 its levels, 2 its next rank.</summary>
    public void SetOpenViewStatus(int status) => _viewStatus = status;

    /// <summary>The middle of the button; null if there is no button, or while its window shows another view.</summary>
    public Vector2? GetBtnPosByClickAction(E_btn type) =>
        GetBtnByClickAction(type)?.Box is { } box && (ViewOf(type) ?? _viewStatus) == _viewStatus
            ? GameApp.GetUtility<UIUtility>().GetRectTransformCenter(box)
            : null;

    public SceneObject? GetBtnByClickAction(E_btn type) =>
        _btnDic.TryGetValue(type, out var button) && button.Exists() ? button : null;

    public string? GetPanelNameByClickAction(E_btn type) => _btnPanelNameDic.GetValueOrDefault(type);

    private static int? ViewOf(E_btn type) => type switch
    {
        >= E_btn.初级战士收益 and <= E_btn.招募处人数升级 => LevelsView,
        E_btn.解锁中级战士 => UnlockView,
        _ => null,
    };

    private static Button _createTempBtnForClickTrack(E_unlock feature, Action action)
    {
        var button = Stage.Add(new SceneObject(nameof(Button))).Add<Button>();
        button.Clicked += () =>
        {
            if (GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature))
                action();
            else
                UIManager.It.ShowLockedTips();
        };
        return button;
    }

    private async Task BindWhenSettled(UIPanel panel)
    {
        await Wait.Frames(FramesToSettle, panel.Life);
        string name = panel.Object.Name;
        GameApp.GetUtility<UIUtility>().LastOpenViewName = name;
        if (panel.HasModule<AreaRecruitContent>())
            await Wait.Seconds(SecondsForRecruitment, Clock.Scaled, panel.Life);
        foreach (var (type, button) in panel.Object.Get<ITargets>()?.Targets ?? [])
        {
            if (button == null)
                continue;
            // The rows of the heroes are reordered from one opening to the next; other buttons do not change.
            if (type >= E_btn.经理1 || GetBtnByClickAction(type) == null)
                _btnDic[type] = button.Object;
            _btnPanelNameDic[type] = name;
        }
    }
}
