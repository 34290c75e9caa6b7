using System.Security.Cryptography;
using System.Text;

namespace Tobrellan.Engine;

/// <summary>
/// Sign-in tickets and the like, unreadable for other users of the machine: by the system's own protection on
/// Windows, elsewhere with a key in a file that only the player can read.
/// </summary>
public static class Secrets
{
    const string KeyFile = "secrets/key";
    const int KeySize = 32, NonceSize = 12, TagSize = 16;

    public static bool Write(string name, string secret)
    {
        var (plain, label) = (Encoding.UTF8.GetBytes(secret), Encoding.UTF8.GetBytes(name));
        var hidden = OperatingSystem.IsWindows() ? ProtectedData.Protect(plain, label, DataProtectionScope.CurrentUser) : Encrypt(plain, label);
        return Files.Write(PathOf(name), hidden);
    }

    /// <summary>Null when there is none, or when it was made by another player or machine.</summary>
    public static string? Read(string name)
    {
        if (Files.Read(PathOf(name)) is not { } hidden)
            return null;
        var label = Encoding.UTF8.GetBytes(name);
        try
        {
            var plain = OperatingSystem.IsWindows() ? ProtectedData.Unprotect(hidden, label, DataProtectionScope.CurrentUser) : Decrypt(hidden, label);
            return Encoding.UTF8.GetString(plain);
        }
        catch (CryptographicException)
        {
            Log.Warn($"{PathOf(name)}: the secret \"{name}\" cannot be opened here and counts as missing");
            return null;
        }
    }

    public static void Delete(string name) => Files.Delete(PathOf(name));

    // Any name makes a safe file name this way.
    static string PathOf(string name) => $"secrets/{Convert.ToHexStringLower(Encoding.UTF8.GetBytes(name))}";

    static byte[] Encrypt(byte[] plain, byte[] label)
    {
        var hidden = new byte[NonceSize + TagSize + plain.Length];
        var nonce = hidden.AsSpan(0, NonceSize);
        RandomNumberGenerator.Fill(nonce);
        using var cipher = new AesGcm(Key(), TagSize);
        cipher.Encrypt(nonce, plain, hidden.AsSpan(NonceSize + TagSize), hidden.AsSpan(NonceSize, TagSize), label);
        return hidden;
    }

    static byte[] Decrypt(byte[] hidden, byte[] label)
    {
        if (hidden.Length < NonceSize + TagSize)
            throw new CryptographicException("too short");
        var plain = new byte[hidden.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(Key(), TagSize);
        cipher.Decrypt(hidden.AsSpan(0, NonceSize), hidden.AsSpan(NonceSize + TagSize), hidden.AsSpan(NonceSize, TagSize), plain, label);
        return plain;
    }

    static byte[] Key()
    {
        if (Files.Read(KeyFile) is { Length: KeySize } known)
            return known;

        var key = RandomNumberGenerator.GetBytes(KeySize);
        var path = Files.Full(KeyFile);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(path);   // an old file would keep its own rights
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(key);
        file.Flush(flushToDisk: true);
        return key;
    }
}
