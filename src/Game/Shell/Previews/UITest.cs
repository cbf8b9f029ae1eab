namespace Kelvory.Game.Shell.Previews;

/// <summary>Tries out the effect under which one part of a window gives way to another.</summary>
public sealed class UITest : Preview
{
    public SceneObject effect = null!;
    public SceneObject first = null!;
    public SceneObject second = null!;

    public void Play()
    {
        (first.Active, second.Active) = (false, true);
        ShowFor(effect, 1);
    }

    protected override void OnStart() => (effect.Active, first.Active, second.Active) = (false, true, false);
}
