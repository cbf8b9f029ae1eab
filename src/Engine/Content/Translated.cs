using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;

namespace Kelvory.Engine.Content;

/// <summary>Keeps the label on its object in the player's language, until code gives it a text of its own.</summary>
public sealed class Translated : Component
{
    [Names(NamesAttribute.Kind.TextKey)] public string Key = "";

    /// <summary>What stands for {0}, {1} ... in the text.</summary>
    public string[] Args = [];

    [Kept] private string? written;

    protected internal override void OnEnable()
    {
        Translation.Changed += Translate;
        Translate();
    }

    protected internal override void OnDisable() => Translation.Changed -= Translate;

    internal void Translate()
    {
        if (Key.Length == 0 || Object.Get<Label>() is not { } label || (written != null && label.Text != written))
            return;
        label.Text = written = Translation.Of(Key, Args);
    }
}
