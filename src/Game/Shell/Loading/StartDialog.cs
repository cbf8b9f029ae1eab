using Kelvory.Game.Config;

namespace Kelvory.Game.Shell.Loading;

/// <summary>A question or a message while the game has no windows yet, or is about to end.</summary>
public sealed class StartDialog : UIBase
{
    public Box frame = null!;
    public Label titleT = null!;
    public Label messageT = null!;
    public Button btnYes = null!;
    public Button btnNo = null!;

    private TaskCompletionSource<bool>? answer;

    /// <summary>The dialog of the current start-up.</summary>
    public static StartDialog It => Stage.Find<Startup>()!.loadingContent.dialog;

    /// <summary>Asks over the running game whether to try its last save again, which the disk has refused.</summary>
    public static Task<bool> AskAboutLastSave()
    {
        // The loading screen itself is hidden by now.
        var screen = It.Object.Parent!.Parent!;
        return It.Copy(screen).Ask("启动_存档标题", "退出_存档失败", "重试", "设置_退出");
    }

    /// <returns>True for the first answer, also when the question is withdrawn.</returns>
    public Task<bool> Ask(
        [LanguageKey] string title, [LanguageKey] string message, [LanguageKey] string yes, [LanguageKey] string? no)
    {
        Withdraw();
        titleT.Text = LanguageConfig.Get(title);
        messageT.Text = LanguageConfig.Get(message);
        Offer(btnYes, yes, result: true);
        Offer(btnNo, no, result: false);
        Object.Active = true;
        frame.KillTweens(complete: true);
        frame.ScaleTo(.8f, .25f).From().Ease(Ease.OutBack).OnRealTime();
        answer = new TaskCompletionSource<bool>();
        return answer.Task;
    }

    /// <summary>Ends when the player has read it.</summary>
    public Task Tell([LanguageKey] string title, [LanguageKey] string message, [LanguageKey] string button) =>
        Ask(title, message, button, no: null);

    /// <summary>Closes a question that no longer needs an answer.</summary>
    public void Withdraw() => Answer(true);

    private void Offer(Button button, string? key, bool result)
    {
        button.Object.Active = key != null;
        if (key != null)
            button.Object.GetBelow<Label>()!.Text = LanguageConfig.Get(key);
        button.SetListener(() => Answer(result));
    }

    private void Answer(bool result)
    {
        Object.Active = false;
        answer?.TrySetResult(result);
    }
}
