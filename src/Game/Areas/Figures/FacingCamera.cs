namespace Kelvory.Game.Areas.Figures;

/// <summary>Keeps its object, or each of its children, upright for the camera.</summary>
public sealed class FacingCamera : Component
{
    public bool change_chilren;

    protected override void OnUpdate()
    {
        float turn = Camera.Main?.Object.Rotation ?? 0;
        if (!change_chilren)
            Object.Rotation = turn;
        for (int i = 0; change_chilren && i < Object.Children.Count; i++)
            Object.Children[i].Rotation = turn;
    }
}
