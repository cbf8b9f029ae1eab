using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing.Batching;
using Kelvory.Engine.Time;
using SkiaSharp;

namespace Kelvory.Engine.Drawing;

/// <summary>All sprites of the built content by name: those of every atlas, and the large single pictures.</summary>
public static class Sprites
{
    private static readonly Dictionary<string, Sprite> Known = [];
    private static readonly HashSet<string> Missed = [];
    private static string? folder;

    static Sprites() => Loop.Restarted += Missed.Clear;

    /// <summary>The conspicuous placeholder that is drawn for a missing sprite.</summary>
    public static Sprite StandIn { get; } = Sprite.From("stand-in", Texture.Chequers);

    private static Dictionary<string, Sprite> All
    {
        get
        {
            if (folder != Assets.Folder)
                Read();
            return Known;
        }
    }

    /// <summary>The sprite of this name; null if there is none.</summary>
    public static Sprite? Find(string name) => All.GetValueOrDefault(name);

    /// <summary>The sprite of this name. A missing one is logged once and gives the stand-in.</summary>
    public static Sprite Get(string name) => Get(name.AsSpan());

    /// <inheritdoc cref="Get(string)"/>
    public static Sprite Get(ReadOnlySpan<char> name)
    {
        if (All.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var sprite))
            return sprite;
        if (Missed.GetAlternateLookup<ReadOnlySpan<char>>().Add(name))
            Log.Error($"There is no picture \"{name}\".");
        return StandIn;
    }

    /// <summary>
    /// Loads a sprite's whole page in the background and keeps it while the life lasts. A large page takes some
    /// tenths of a second: better behind a loading screen than when a window opens.
    /// </summary>
    public static void Hold(string name, Life life) => Get(name).Texture.Hold(life);

    /// <summary>As <see cref="Hold(string, Life)"/>, for all pages of an atlas.</summary>
    public static void HoldAtlas(string atlas, Life life)
    {
        foreach (var page in InAtlas(atlas).Select(sprite => sprite.Texture).Distinct())
            page.Hold(life);
    }

    /// <summary>The sprites on all pages of an atlas; empty if there is no such atlas.</summary>
    public static IEnumerable<Sprite> InAtlas(string atlas)
    {
        string pages = $"atlases/{atlas}_";
        return All.Values.Where(sprite => sprite.Texture.Address?.StartsWith(pages, StringComparison.Ordinal) == true);
    }

    /// <summary>Lets a sprite's whole page go now, for whoever knows that it will not be drawn again soon.</summary>
    public static void Release(string name) => Get(name).Texture.Release();

    private static void Read()
    {
        folder = Assets.Folder;
        Known.Clear();
        foreach (string table in Assets.List("atlases", "*.tsv"))
            Failures.Catch(() => ReadAtlas(table), table);
        foreach (string picture in Assets.List("pictures", "*.png"))
            Failures.Catch(() => ReadPicture(picture), picture);
    }

    // Columns: name page x y width height pivotX pivotY left top right bottom pixelsPerUnit hull; pixels, y down.
    private static void ReadAtlas(string table)
    {
        var pages = new Dictionary<string, Texture>();
        foreach (string line in File.ReadLines(Assets.PathOf(table)).Skip(1))
        {
            string[] cells = line.Split('\t');
            float Number(int column) => float.Parse(cells[column], provider: null);
            if (!pages.TryGetValue(cells[1], out var page))
                pages[cells[1]] = page = new Texture($"{Path.ChangeExtension(table, null)}_{cells[1]}.png");
            var region = SKRect.Create(Number(2), Number(3), Number(4), Number(5));
            float density = Number(12);
            Known[cells[0]] = new Sprite(cells[0], page, region, density)
            {
                Pivot = new Vector2(Number(6) / region.Width, 1 - Number(7) / region.Height),
                Border = (Number(8) / density, Number(11) / density, Number(10) / density, Number(9) / density),
                HasMargin = true,
                Hull = ReadHull(cells.ElementAtOrDefault(13) ?? "", region.Size),
            };
        }
    }

    private static Vector2[] ReadHull(string corners, SKSize size) =>
    [
        .. corners.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries)
            .Select(number => float.Parse(number, provider: null))
            .Chunk(2)
            .Select(pixel => new Vector2(pixel[0] / size.Width, 1 - pixel[1] / size.Height)),
    ];

    private static void ReadPicture(string address)
    {
        string name = Path.GetFileNameWithoutExtension(address);
        using var header = SKCodec.Create(Assets.PathOf(address)) ?? throw new InvalidDataException("No picture.");
        Known[name] = new Sprite(name, new Texture(address), SKRect.Create(header.Info.Width, header.Info.Height));
    }
}
