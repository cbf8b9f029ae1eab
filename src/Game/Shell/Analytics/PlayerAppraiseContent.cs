using Kelvory.Engine.Audio;

namespace Kelvory.Game.Shell.Analytics;

/// <summary>The rating window with five stars. The fifth opens the store page.</summary>
public sealed class PlayerAppraiseContent : UIPanelModule, ISample
{
    private const string AppId = "com.quellbrook.kelvory";

    /// <summary>The second child of each is its lit star.</summary>
    public List<Button> btnStars = [];

    public override void OnInit()
    {
        foreach (var (index, star) in btnStars.Index())
            star.Clicked += () => PlayScore(index);
    }

    /// <param name="score">The star that was clicked, from 0.</param>
    public void PlayScore(int score)
    {
        Log.Info($"评价 {score}");
        Sounds.Play("ui_get_star");
        Light(score);
        if (score < btnStars.Count - 1)
            return;
        Panel.Close();
        GameControl.JumpToStoreReview(AppId);
    }

    public void ShowSample() => Light(2);

    private void Light(int score)
    {
        foreach (var (index, star) in btnStars.Index())
            star.Object.Children[1].Active = index <= score;
    }
}
