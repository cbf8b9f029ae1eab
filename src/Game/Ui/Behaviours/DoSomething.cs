namespace Kelvory.Game.Ui.Behaviours;

/// <summary>A state of some objects, described in a template: which are shown, and in which colours.</summary>
[Record]
public sealed class DoSomething
{
    public event Action? callback;

    public GameobjectActive[] gameobjectActives { get; set; } = [];

    public GraphicColor[] graphicColors { get; set; } = [];

    public void Apply()
    {
        foreach (var entry in gameobjectActives)
            entry.target?.Active = entry.value;
        foreach (var entry in graphicColors)
            entry.target?.Color = entry.value;
        Failures.Raise(callback);
    }

    [Record]
    public sealed class GameobjectActive
    {
        public bool value = true;

        public SceneObject? target { get; set; }
    }

    [Record]
    public sealed class GraphicColor
    {
        public Color value = Color.White;

        public Graphic? target { get; set; }
    }
}
