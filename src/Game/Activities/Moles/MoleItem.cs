/*
 * Slides a mole between height 0 when up and minus its own height when down, and keeps one flag
 * that says whether a click counts. Init hides the mole and subscribes the click, so it belongs
 * once before the first Show. Show then ends in Duck, either after the stay or at a click.
 */
namespace Kelvory.Game.Activities.Moles;

/// <summary>A hole, and the mole that looks out of it for two seconds.</summary>
public sealed class MoleItem : UIBase
{
    private const float StaySeconds = 2;
    private const float RiseSeconds = .14f;
    private const float DuckSeconds = .1f;

    [Node(".")] public Button btn = null!;
    public Box item = null!;

    private bool showing;

    public int type { get; private set; }

    public void Init(MoleContent content)
    {
        Hide();
        btn.Clicked += () =>
        {
            // The flag falls before the slide down begins, so a second click on a ducking mole is
            // not reported again.
            if (!showing)
                return;
            Duck();
            content.OnClickItem(this);
        };
    }

    public bool IsShowing() => showing;

    public void Show(int type)
    {
        (this.type, showing) = (type, true);
        item.KillTweens();
        item.Sequence().Append(item.SlideYTo(0, RiseSeconds)).Call(StaySeconds, Duck);
    }

    /// <summary>Empties the hole at once.</summary>
    public void Hide()
    {
        showing = false;
        item.KillTweens();
        item.AnchoredPosition = new Vector2(0, -item.Size.Y);
    }

    private void Duck()
    {
        showing = false;
        item.KillTweens();
        item.SlideYTo(-item.Size.Y, DuckSeconds);
    }
}
