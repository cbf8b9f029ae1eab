using Kelvory.Game.Config;

namespace Kelvory.Game.Ui.Messages;

/// <summary>A message box that asks before something is done. Closing it means no.</summary>
public static class Confirmation
{
    public static void Ask([LanguageKey] string question, Action onContinue)
    {
        var box = UIManager.It.OpenPublishPanel(LanguageConfig.Get("提示")).SetBgExitBtn(false).SetExitBtn(true);
        box.AddMultiLineDesc(LanguageConfig.Get(question));
        box.AddFuncBtn(LanguageConfig.Get("Continue"), () =>
        {
            if (box.State != UIPanel.PanelState.Opened)
                return;
            box.Close();
            onContinue();
        });
    }
}
