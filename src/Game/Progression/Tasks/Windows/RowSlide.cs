namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>Slides the content of a row in from the right. Later rows start further away.</summary>
public sealed class RowSlide : UIBase
{
    private const float DistancePerRow = 200;
    private const float SharePerFrame = .4f;
    private const float CloseEnough = 10;

    public void Begin(int index) => RT.AnchoredPosition = new Vector2(index * DistancePerRow, 0);

    protected override void OnUpdate()
    {
        float x = RT.AnchoredPosition.X;
        if (x != 0)
            RT.AnchoredPosition = new Vector2(x > CloseEnough ? x * (1 - SharePerFrame) : 0, 0);
    }
}
