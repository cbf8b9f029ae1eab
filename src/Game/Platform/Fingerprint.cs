using System.Security.Cryptography;
using System.Text;

namespace Kelvory.Game.Platform;

/// <summary>
/// A hash that replaces an id wherever the id itself must not appear: in logs, saved games and file names.
/// </summary>
public static class Fingerprint
{
    public static string Of(string id) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)), 0, 8);
}
