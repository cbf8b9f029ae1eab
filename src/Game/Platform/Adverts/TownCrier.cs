using Kelvory.Engine.Audio;
using Kelvory.Game.Config;

namespace Kelvory.Game.Platform.Adverts;

/// <summary>The window in which the town crier speaks. It closes by itself when he is done.</summary>
public sealed class TownCrier : UIPanelModule
{
    public const int Seconds = 5;

    private const float SpeakingSeconds = 1.2f;

    public Label speechT = null!;
    public Label countdownT = null!;
    public Slider countdown = null!;
    public SceneObject bell = null!;
    public SceneObject rays = null!;

    [Names(NamesAttribute.Kind.TextKey)] public List<string> lines = [];

    private int line = -1;
    private bool isHeardOut;

    /// <summary>Called with whether the player stayed to the end.</summary>
    public Action<bool>? Left { get; set; }

    public override void OnOpen()
    {
        isHeardOut = false;
        // In turn, so that nobody hears the same joke twice in a row.
        line = line < 0 ? Chance.Range(0, lines.Count) : (line + 1) % lines.Count;
        speechT.Text = "";
        speechT.TypeTo(LanguageConfig.Get(lines[line]), SpeakingSeconds)
            .Ease(Ease.Linear).OnRealTime().During(WhileOpen);
        Tweens.Number(0f, 1f, Seconds, share => countdown.Value = share)
            .Ease(Ease.Linear).OnRealTime().During(WhileOpen);
        rays.RotateTo(-60, Seconds).Relative().Ease(Ease.Linear).OnRealTime().During(WhileOpen);
        Sounds.Play("ship_bell");
        CountDown().Forget();
    }

    public override void OnClose() => Left?.Invoke(isHeardOut);

    private async Task CountDown()
    {
        for (int left = Seconds; left > 0; left--)
        {
            countdownT.Text = LanguageConfig.Format("传令官_倒计时", left);
            _ = bell.PunchRotation(25, .7f).OnRealTime();
            await Wait.Seconds(1, Clock.Real, WhileOpen);
        }

        isHeardOut = true;
        Panel.Close();
    }
}
