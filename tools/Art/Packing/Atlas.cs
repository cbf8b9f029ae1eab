using System.Security.Cryptography;
using SkiaSharp;
using static System.FormattableString;

namespace Kelvory.Art.Packing;

/// <summary>Packs pictures into pages, NAME_0.png and so on, and lists in NAME.tsv where each one lies.</summary>
public static class Atlas
{
    private const string Head =
        "name\tpage\tx\ty\twidth\theight\tpivotX\tpivotY\tleft\ttop\tright\tbottom\tpixelsPerUnit\thull";

    /// <summary>Draws the pictures side by side and writes them below "atlases" in the folder.</summary>
    public static void Write(
        string folder, string name, IEnumerable<Func<Picture>> drawings, SKSizeI leastPage = default)
    {
        var jobs = drawings.ToList();
        var pictures = new Picture[jobs.Count];
        Parallel.For(0, jobs.Count, i => pictures[i] = jobs[i]());

        string stem = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "atlases")).FullName, name);
        var (pages, rows) = Pack(pictures);
        Parallel.For(0, pages.Count, i => pages[i].Save($"{stem}_{i}.png", leastPage));
        File.WriteAllLines(stem + ".tsv", [Head, .. rows.Order(StringComparer.Ordinal)]);
        foreach (var picture in pictures)
            picture.Pixels.Dispose();
    }

    private static (List<Page> Pages, List<string> Rows) Pack(Picture[] pictures)
    {
        // Pictures with equal pixels share one rectangle; the tallest go first.
        var places = pictures
            .OrderByDescending(p => p.Pixels.Height)
            .ThenByDescending(p => p.Pixels.Width)
            .ThenBy(p => p.Name, StringComparer.Ordinal)
            .GroupBy(p => (p.Pixels.Width, Convert.ToHexString(SHA256.HashData(p.Pixels.GetPixelSpan()))))
            .ToList();
        int width = WidthFor([.. places.Select(place => place.First().Pixels)]);
        List<Page> pages = [];
        List<string> rows = [];
        foreach (var place in places)
        {
            var (page, at) = Add(place.First(), pages, width);
            rows.AddRange(place.Select(picture => Row(picture, page, at)));
        }

        return (pages, rows);
    }

    /// <summary>About square: a narrow page wastes less in its last row.</summary>
    private static int WidthFor(SKBitmap[] pictures)
    {
        double area = pictures.Sum(p => (double)(p.Width + 2 * Page.Gap) * (p.Height + 2 * Page.Gap));
        int widest = pictures.Max(p => p.Width) + 2 * Page.Gap;
        return Math.Min(Page.Limit, Math.Max(widest, (int)(Math.Sqrt(area) * 1.1)));
    }

    private static (int Page, SKPointI At) Add(Picture picture, List<Page> pages, int width)
    {
        for (int i = 0; i < pages.Count; i++)
        {
            if (pages[i].Add(picture.Pixels) is { } at)
                return (i, at);
        }

        pages.Add(new Page(width));
        return (pages.Count - 1, pages[^1].Add(picture.Pixels)
            ?? throw new InvalidOperationException($"{picture.Name} is larger than a page"));
    }

    private static string Row(Picture p, int page, SKPointI at) =>
        Invariant($"{p.Name}\t{page}\t{at.X}\t{at.Y}\t{p.Pixels.Width}\t{p.Pixels.Height}\t{p.OriginX}\t{p.OriginY}\t")
        + Invariant($"{p.Border.Left}\t{p.Border.Top}\t{p.Border.Right}\t{p.Border.Bottom}\t{p.PixelsPerUnit}\t")
        + string.Join(' ', Hull.Of(p.Pixels).Select(corner => Invariant($"{corner.X},{corner.Y}")));
}
