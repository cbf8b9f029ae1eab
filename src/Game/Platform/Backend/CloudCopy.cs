using System.Buffers.Binary;
using System.Diagnostics.CodeAnalysis;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Kelvory.Game.Platform.Backend;

/// <summary>The form in which the backend keeps a saved game: its text in UTF-8, packed with gzip, as Base64.</summary>
public static partial class CloudCopy
{
    /// <summary>In bytes, unpacked. A real game has less than a tenth of it.</summary>
    public const int LargestText = 4 << 20;

    private const int GzipFrame = 18;

    public static string Pack(string text)
    {
        if (text == "")
            return "";
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Optimal))
            gzip.Write(Encoding.UTF8.GetBytes(text));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <exception cref="FormatException">It is not Base64.</exception>
    /// <exception cref="InvalidDataException">It is not gzip, is cut off, or is too large.</exception>
    public static string DecompressBase64ToString(string? copy)
    {
        if (string.IsNullOrEmpty(copy))
            return "";
        byte[] packed = Convert.FromBase64String(copy);
        using var gzip = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var text = new MemoryStream();
        byte[] chunk = new byte[1 << 16];
        for (int count; (count = gzip.Read(chunk)) > 0;)
        {
            if (text.Length + count > LargestText)
                throw new InvalidDataException("The copy is too large.");
            text.Write(chunk, 0, count);
        }

        // A truncated stream ends without an error; only the length in its last four bytes reveals it.
        if (packed.Length < GzipFrame || BinaryPrimitives.ReadInt32LittleEndian(packed.AsSpan(^4)) != text.Length)
            throw new InvalidDataException("The copy is cut off.");
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    [SuppressMessage("Security", "CA5351", Justification = "The backend's check against damage; it guards no secret.")]
    public static string Md5(string copy) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(copy)));

    /// <summary>
    /// The services keep a document with its escape sequences resolved. Those of quotation mark and backslash have to
    /// stay, or a player's name could end its string.
    /// </summary>
    public static string ResolveEscapes(string json) => Escape().Replace(json, escape =>
        Regex.Unescape(escape.Value) is not ("\"" or "\\") and var meaning ? meaning : escape.Value);

    [GeneratedRegex("""\\(u[0-9a-fA-F]{4}|["\\/bfnrt])""")]
    private static partial Regex Escape();
}
