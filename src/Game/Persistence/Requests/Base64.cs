using System.Text;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>Text to Base64 and back, through a named encoding. What cannot be converted stays as it is.</summary>
public static class Base64
{
    public static string Encode(string code_type, string code) =>
        Try(code_type, code, encoding => Convert.ToBase64String(encoding.GetBytes(code)));

    public static string Decode(string code_type, string code) =>
        Try(code_type, code, encoding => encoding.GetString(Convert.FromBase64String(code)));

    private static string Try(string encodingName, string text, Func<Encoding, string> convert)
    {
        try
        {
            return convert(Encoding.GetEncoding(encodingName));
        }
        catch (Exception fault) when (fault is FormatException or ArgumentException or NotSupportedException)
        {
            return text;
        }
    }
}
