using System.Numerics;
using Kelvory.Engine.Animation;
using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text;
using Kelvory.Engine.Ui;

namespace Kelvory.ContentTool.Show;

/// <summary>A figure or effect as "name[:animation[:skin]]": all its animations, or the moments of one.</summary>
public sealed class FigureSubject : ISubject
{
    private const int Moments = 12;

    /// <summary>The fraction of an animation at which it is shown as a still: an attack is under way by then.</summary>
    private const float Telling = .4f;

    /// <summary>The width of a cell in which a figure has its own size.</summary>
    private const float NormalCell = 320;

    public bool TryPut(string name, SceneObject screen)
    {
        string[] parts = [.. name.Split(':'), "", ""];
        if (SkeletonBook.Find(parts[0]) is not { } data
            || (parts[2].Length == 0 ? data.Skins[0] : data.FindSkin(parts[2])) is not { } skin
            || (parts[1].Length > 0 && !skin.Motions.ContainsKey(parts[1])))
            return false;

        (string Animation, float Share)[] poses = parts[1].Length == 0
            ? [.. skin.Motions.Keys.Select(animation => (animation, Telling))]
            : [.. Enumerable.Range(0, Moments).Select(moment => (parts[1], (float)moment / Moments))];
        int columns = (int)Math.Round(Math.Sqrt(poses.Length * .7));
        var cell = Screen.Size / new Vector2(columns, MathF.Ceiling((float)poses.Length / columns));
        foreach (var (i, (animation, share)) in poses.Index())
        {
            var feet = new Vector2(i % columns + .5f, -(i / columns + .7f)) * cell + new Vector2(0, Screen.Height);
            var figure = At(feet, screen).Add<Figure>();
            figure.Object.LocalScale = new Vector2(Math.Min(cell.X / NormalCell, 1.25f));
            (figure.Skeleton, figure.Skin, figure.FadeSeconds) = (data.Name, skin.Name, 0);
            figure.Play(animation, loop: false);
            float seconds = skin.Motions[animation].Length * share;
            figure.Advance(seconds);
            figure.Speed = 0;
            At(feet - new Vector2(0, cell.Y / 6), screen)
                .Add(new Label { Text = $"{animation} {seconds:0.00}", Outlined = true, Wrap = false, FontSize = 28 });
        }

        return true;
    }

    private static SceneObject At(Vector2 place, SceneObject screen)
    {
        var one = new SceneObject("Pose", screen);
        one.Add<Box>();
        one.Position = place;
        return one;
    }
}
