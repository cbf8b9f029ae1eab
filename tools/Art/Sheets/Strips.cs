using Kelvory.Art.Drawing;
using SkiaSharp;

namespace Kelvory.Art.Sheets;

/// <summary>Motions as rows of moments, to look at: the only way to judge them without running the game.</summary>
public static class Strips
{
    /// <summary>Room for one moment: its width, and the height above and below the ground.</summary>
    public readonly record struct Cell(int Width, int Above, int Below);

    public static readonly Cell Man = new(190, 215, 30);

    /// <summary>"fight_ss/Lv_02:Walk"; figures with one skin need not name it.</summary>
    public static (string Figure, string Skin, string Motion) Row(string text)
    {
        string[] parts = text.Split(':');
        string[] figure = parts[0].Split('/');
        return (figure[0], figure.Length > 1 ? figure[1] : "default", parts[1]);
    }

    /// <param name="folder">What the build wrote.</param>
    /// <param name="rows">Figure, skin and motion of each row.</param>
    /// <param name="frames">Moments in a row.</param>
    /// <param name="file">The picture.</param>
    /// <param name="zoom">1 shows a man 200 pixels tall.</param>
    public static void Save(
        string folder, IEnumerable<(string Figure, string Skin, string Motion)> rows, int frames, string file,
            Cell cell,
        float zoom = .6f)
    {
        var player = new RigPlayer(folder);
        var list = rows.ToList();
        int width = (int)(cell.Width * frames * zoom), height = (int)((cell.Above + cell.Below) * list.Count * zoom);
        using var bitmap = new SKBitmap(width, height);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColor.Parse("#8fcf63"));
        canvas.Scale(zoom);
        for (int row = 0; row < list.Count; row++)
        {
            var (figure, skin, motion) = list[row];
            double length = player.Length(figure, skin, motion);
            for (int frame = 0; frame < frames; frame++)
            {
                canvas.Save();
                canvas.Translate(cell.Width * (frame + .42f), (cell.Above + cell.Below) * row + cell.Above);
                player.Draw(canvas, figure, skin, motion, length * frame / frames);
                canvas.Restore();
            }
        }

        Png.Save(bitmap, file);
    }
}
