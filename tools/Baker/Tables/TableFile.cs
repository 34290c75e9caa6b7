/*
 * Turns the rows of one table into JSON under the table's name, then gzip, Base64, AES and Base64
 * again; the reader has to undo these steps in reverse order.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tobrellan.Baker.Tables;

/// <summary>The form in which the game reads a table.</summary>
static class TableFile
{
    /// <summary>
    /// Zero, false and null are not written, so the reader must start from those defaults.
    /// </summary>
    static readonly JsonSerializerOptions compact = new()
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault,
        IgnoreReadOnlyProperties = true,
        IncludeFields = true,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    public static byte[] Write(string root, System.Collections.IList rows, string key)
    {
        using var zipped = new MemoryStream();
        // The block closes the gzip stream before ToArray, as its last bytes are only written
        // then.
        using (var zip = new GZipStream(zipped, CompressionLevel.Optimal))
            JsonSerializer.Serialize(zip, new Dictionary<string, object> { [root] = rows }, compact);

        using var aes = Aes.Create();
        // AES takes keys of 16, 24 or 32 bytes; another length throws.
        aes.Key = Encoding.UTF8.GetBytes(key);
        var cipher = aes.EncryptEcb(Encoding.ASCII.GetBytes(Convert.ToBase64String(zipped.ToArray())), PaddingMode.PKCS7);
        return Encoding.ASCII.GetBytes(Convert.ToBase64String(cipher));
    }
}
