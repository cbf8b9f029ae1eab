using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text;
using Kelvory.Engine.Text.Setting;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Tween;

/// <summary>Tweens of opacity, colour, zoom and text. They end with the use of their component's object.</summary>
public static class LookTweens
{
    public static ValueTween<float> FadeTo(this Drawable drawable, float alpha, float seconds) =>
        Tweens.To(() => drawable.Alpha, value => drawable.Alpha = value, alpha, seconds).For(drawable);

    public static ValueTween<float> FadeTo(this CanvasGroup group, float alpha, float seconds) =>
        Tweens.To(() => group.Alpha, value => group.Alpha = value, alpha, seconds).For(group);

    public static ValueTween<Color> TintTo(this Drawable drawable, Color color, float seconds) =>
        Tweens.To(() => drawable.Color, value => drawable.Color = value, color, seconds).For(drawable);

    /// <summary>To another <see cref="Camera.Size"/>.</summary>
    public static ValueTween<float> ZoomTo(this Camera camera, float size, float seconds) =>
        Tweens.To(() => camera.Size, value => camera.Size = value, size, seconds).For(camera);

    public static ValueTween<Color> BackgroundTo(this Camera camera, Color color, float seconds) =>
        Tweens.To(() => camera.Background, value => camera.Background = value, color, seconds).For(camera);

    /// <summary>
    /// Types the text character by character; the tags of a rich label take no time and are never cut.
    /// </summary>
    /// <param name="scramble">Characters that are shown at random in place of the untyped rest.</param>
    public static Tween TypeTo(this Label label, string text, float seconds, string scramble = "")
    {
        List<int> cuts = [0];
        for (int i = 0; i < text.Length;)
        {
            if (label.Rich && Tag.TryRead(text.AsSpan(i), out var tag))
                cuts[^1] = i += tag.Length;
            else
                cuts.Add(i += char.IsSurrogatePair(text, i) ? 2 : 1);
        }

        return Tweens.Number(0f, cuts.Count - 1, seconds, Write).For(label);

        void Write(float signs)
        {
            int written = Math.Clamp((int)MathF.Round(signs), 0, cuts.Count - 1);
            var rest = Enumerable.Range(0, scramble.Length > 0 ? cuts.Count - 1 - written : 0)
                .Select(_ => scramble[Chance.Range(0, scramble.Length)]);
            label.Text = text[..cuts[written]] + string.Concat(rest);
        }
    }
}
