using Kelvory.Game.Config;

namespace Kelvory.Game.Platform.Store;

/// <summary>Used without a store: the game shows a thank-you message.</summary>
public sealed class ThankYouNote : IStorePage
{
    public void Open(string appId) => UIManager.It.ShowTips(LanguageConfig.Get("评价_感谢"));
}
