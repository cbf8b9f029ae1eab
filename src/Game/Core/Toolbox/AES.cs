using System.Security.Cryptography;
using System.Text;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>
/// Encrypts a buffer with a key text of 16, 24 or 32 bytes. Each result begins with a random initialisation vector of
/// its own, so equal buffers do not look alike.
/// </summary>
public static class AES
{
    private const int VectorLength = 16;

    public static byte[] AesEncrypt(byte[] source, string key)
    {
        using var aes = With(key);
        byte[] vector = RandomNumberGenerator.GetBytes(VectorLength);
        return [.. vector, .. aes.EncryptCbc(source, vector)];
    }

    public static byte[] AesDecrypt(byte[] source, string key)
    {
        using var aes = With(key);
        return aes.DecryptCbc(source.AsSpan(VectorLength), source.AsSpan(0, VectorLength));
    }

    private static Aes With(string key)
    {
        var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes;
    }
}
