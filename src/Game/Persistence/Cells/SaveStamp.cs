using Kelvory.Engine.Storage;
using Kelvory.Game.Platform;

namespace Kelvory.Game.Persistence.Cells;

/// <summary>
/// Tells which of two copies of a game is newer. It counts saves and not time, because clocks can be wrong.
/// </summary>
/// <param name="Revision">How many saves have changed this game, on whichever machine.</param>
/// <param name="Owner">Fingerprint of the account; empty while the game has never met a backend.</param>
/// <param name="Writer">Fingerprint of the machine that saved last.</param>
public readonly record struct SaveStamp(
    [property: Bounds(0, SaveStamp.Most)] long Revision, string Owner, string Writer)
{
    public const string Key = "save_stamp";

    /// <summary>No life is long enough for so many saves: a higher count is damage, and counting stops here.</summary>
    private const long Most = 1_000_000_000;

    public static SaveStamp Of(Document document)
    {
        var stamp = document.Load(Key, default(SaveStamp));
        // A text that is missing in the document is null.
        return stamp with { Owner = stamp.Owner ?? "", Writer = stamp.Writer ?? "" };
    }

    internal static void Advance(Document document)
    {
        var last = Of(document);
        long revision = Math.Min(last.Revision + 1, Most);
        document.Save(Key, last with { Revision = revision, Writer = Fingerprint.Of(Device.Id) });
    }
}
