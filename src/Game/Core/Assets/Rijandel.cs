using System.Security.Cryptography;
using System.Text;

namespace Tobrellan.Game;

/// <summary>The cipher of saves and tables: AES without a starting block, as Base64 text.</summary>
public static partial class Rijandel
{
    public static string RijndaelEncrypt(string plainStr, string keyStr) =>
        Convert.ToBase64String(Encrypt(Encoding.UTF8.GetBytes(plainStr), keyStr));

    /// <summary>Null when the text cannot be read. The caller decides what is lost by that.</summary>
    public static string? RijndaelDecrypt(string? cipherStr, string keyStr)
    {
        try
        {
            return cipherStr is null ? null : Encoding.UTF8.GetString(Decrypt(Convert.FromBase64String(cipherStr), keyStr));
        }
        catch (Exception problem) when (problem is FormatException or CryptographicException)
        {
            return null;
        }
    }

    public static byte[] Encrypt(byte[] plain, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes.EncryptEcb(plain, PaddingMode.PKCS7);
    }

    /// <summary>Into a buffer with room for up to 16 bytes more.</summary>
    public static void Encrypt(ReadOnlySpan<byte> plain, Span<byte> cipher, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        aes.EncryptEcb(plain, cipher, PaddingMode.PKCS7);
    }

    public static byte[] Decrypt(byte[] cipher, string key)
    {
        using var aes = Aes.Create();
        aes.Key = Encoding.UTF8.GetBytes(key);
        return aes.DecryptEcb(cipher, PaddingMode.PKCS7);
    }
}
