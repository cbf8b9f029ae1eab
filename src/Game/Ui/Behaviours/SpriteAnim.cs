namespace Kelvory.Game.Ui.Behaviours;

/// <summary>Shows sprites in turn on the image on its object.</summary>
public sealed class SpriteAnim : Component
{
    /// <summary>Plays while it is shown.</summary>
    public bool enableAutoPlay;

    /// <summary>For how many frames each sprite stays.</summary>
    public int frame_gap = 1;

    public Sprite[] sprites = [];
    [Node(".")] public Image image = null!;

    private int index;
    private int delta;
    private bool playing;

    public void Play()
    {
        playing = sprites.Length > 0;
        if (playing)
            Show(0);
    }

    public void Stop() => playing = false;

    protected override void OnEnable()
    {
        if (enableAutoPlay)
            Play();
    }

    protected override void OnDisable()
    {
        if (enableAutoPlay)
            Stop();
    }

    protected override void OnUpdate()
    {
        if (playing && --delta <= 0)
            Show((index + 1) % sprites.Length);
    }

    private void Show(int frame) => (index, delta, image.Sprite) = (frame, frame_gap, sprites[frame]);
}
