/*
 * Plays the comic as one asynchronous run, started by OnOpen, that shows the pages in turn, fades
 * the window out and closes it. Buttons and the back key do not steer it directly: they set
 * _clickHappen or _skipAll, which the waits in Pause and Show look at. A tap cuts short the
 * current wait, while a skip holds until the next opening and makes each later Pause return at
 * once.
 */
using Kelvory.Game.Home;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Story;

/// <summary>The comic that opens a new game. Its pages come by themselves or at a tap.</summary>
public sealed class StoryBookView : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IBackHandler, IOpensSilently
{
    private const float LeadInSeconds = .3f, PageSeconds = 3, PromptDelay = .5f, LastPauseSeconds = .5f;
    private const float BlinkSeconds = .5f, FadeSeconds = .2f;
    private const int SkipCode = 0;

    [Node(".")] public CanvasGroup panelCanvasGroup = null!;
    public ComicPage[] pages = [];
    public Button btn_allClick = null!;
    public Button skipBtn = null!;
    public CanvasGroup clickContinue = null!;

    private bool _clickHappen;
    private bool _skipAll;

    public E_status_dynamic Status_show() => E_status_dynamic.none;

    public override void OnInit()
    {
        btn_allClick.Clicked += () => _clickHappen = true;
        skipBtn.Clicked += Skip;
    }

    public override void OnOpen()
    {
        _skipAll = skipBtn.Object.Active = clickContinue.Object.Active = false;
        (panelCanvasGroup.Alpha, clickContinue.Alpha) = (1, 0);
        Array.ForEach(pages, page => page.Hide());
        clickContinue.FadeTo(1, BlinkSeconds).Forever(LoopKind.Yoyo).During(WhileOpen);
        Show().Forget();
    }

    /// <summary>The back key skips to the whole comic, and from there leaves it.</summary>
    public bool OnBack()
    {
        if (_skipAll)
            _clickHappen = true;
        else
            Skip();
        return true;
    }

    private void Skip()
    {
        SDKManager.LogStroyShow(SkipCode);
        (_skipAll, skipBtn.Object.Active) = (true, false);
    }

    private async Task Show()
    {
        await Pause(LeadInSeconds);
        foreach (var (index, page) in pages.Index())
        {
            SDKManager.LogStroyShow(index + 1);
            await _showStroyIndex(page);
        }

        if (!_skipAll)
            await Pause(LastPauseSeconds);
        // Asked again after the pause, as a skip may come during it. After a skip the pages have
        // rushed by, so the finished comic stays until a fresh tap; the flag is cleared to ignore
        // an earlier one.
        if (_skipAll)
        {
            (_clickHappen, clickContinue.Object.Active) = (false, true);
            await Wait.Until(() => _clickHappen, WhileOpen);
        }

        await panelCanvasGroup.FadeTo(0, FadeSeconds).During(WhileOpen);
        Panel.Close();
    }

    private async Task _showStroyIndex(ComicPage page)
    {
        clickContinue.Object.Active = false;
        var entry = page.SlideIn();
        // A tap within the first .5 s ends the page. Otherwise the prompt appears and the page
        // stays for the other 2.5 s, 3 s in all.
        bool isTapped = await Pause(PromptDelay);
        skipBtn.Object.Active = !_skipAll;
        if (!isTapped)
        {
            clickContinue.Object.Active = true;
            await Pause(PageSeconds - PromptDelay);
        }

        // Brings the page to its final look before the next one. A fourth balloon would start only
        // at .5 + 3 × (.2 + .8) = 3.5 s, later than the page lasts.
        entry.Complete();
    }

    /// <returns>Whether a tap or the skip button cut it short.</returns>
    private async Task<bool> Pause(float seconds)
    {
        // Each wait needs its own tap; one left from the wait before would end this one at once.
        _clickHappen = false;
        double end = Clocks.Now + seconds;
        if (!_skipAll)
            await Wait.Until(() => _clickHappen || _skipAll || Clocks.Now >= end, WhileOpen);
        return _clickHappen || _skipAll;
    }
}
