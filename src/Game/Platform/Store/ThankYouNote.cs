using Kelvory.Game.Config;

namespace Kelvory.Game.Platform.Store;

/// <summary>No store: the game says thank you itself.</summary>
public sealed class ThankYouNote : IStorePage
{
    public void Open(string appId) => UIManager.It.ShowTips(LanguageConfig.Get("评价_感谢"));
}
