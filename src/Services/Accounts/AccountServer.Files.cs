/*
 * Keeps an account's files by way of one-time announcements: initiate records an Upload and
 * returns an address with a key, a PUT there leaves the bytes in memory, and finalize writes them
 * to the account's folder. HandleFiles works for a signed-in owner, while Transfer knows only the
 * key. Pending uploads and download keys are in static memory and end with the process.
 */
using Tobrellan.Engine;

namespace Tobrellan.Services;

// An account's files. A new one is announced, sent to the address that came back, and counts only once it is finalized.
public static partial class AccountServer
{
    const string FileEnding = ".file";

    static readonly Dictionary<string, Upload> uploads = [];     // by the file's path
    static readonly Dictionary<string, string> downloads = [];   // the file's path to the key in its address

    sealed record Upload(string Key)
    {
        public byte[]? Bytes;
    }

    // A power cut can leave a file without its bytes, or with zeros in their place.
    static byte[]? Filled(byte[] bytes) => bytes.AsSpan().ContainsAnyExcept((byte)0) ? bytes : null;

    static WebAnswer HandleFiles(string operation, Account own, BackendFilesRequest request, Uri server)
    {
        if (request.Entity != new BackendEntity(own.Id, EntityType))
            return Refuse(BackendError.NotAllowed, "These files belong to somebody else");
        // The names become paths, so separators and dots must not get through: "../a" is refused.
        if (request.FileNames is null || !request.FileNames.TrueForAll(IsFileName))
            return Refuse(BackendError.BadRequest, "A file's name has only letters, digits, - and _");

        var folder = Files.Full(Path.Combine(Folder, own.Id));
        // A name given twice would make ToDictionary in Addresses throw, hence Distinct.
        string[] paths = [.. request.FileNames.Distinct().Select(name => Path.Combine(folder, name + FileEnding))];
        // The pending test stands before the plain "initiate", so one pending file refuses the
        // whole request before a key is made. "list" goes by the folder and ignores the names
        // asked for.
        return operation switch
        {
            "list" => Addresses(Directory.Exists(folder) ? Directory.GetFiles(folder, "*" + FileEnding) : [], server, DownloadKey),
            "initiate" when paths.Any(uploads.ContainsKey) => Refuse(BackendError.FileOperationPending, "An upload is still pending"),
            "initiate" => Addresses(paths, server, static path => (uploads[path] = new(NewKey())).Key),
            "finalize" => Commit(paths),
            "abort" => Abort(paths),
            _ => Refuse(BackendError.BadRequest, "No such operation"),
        };
    }

    static bool IsFileName(string name) => name is { Length: > 0 and <= 64 } && name.All(static sign => char.IsAsciiLetterOrDigit(sign) || sign is '-' or '_');

    /// <summary>
    /// An existing key is used again, so addresses from an earlier list keep working.
    /// </summary>
    static string DownloadKey(string path) => downloads[path] = downloads.GetValueOrDefault(path) ?? NewKey();

    static WebAnswer Addresses(string[] paths, Uri server, Func<string, string> key) =>
        Reply(new BackendFiles(paths.ToDictionary(static path => Path.GetFileNameWithoutExtension(path), path => new Uri(server, "/transfer/" + key(path)).AbsoluteUri)));

    static WebAnswer Commit(string[] paths)
    {
        // All are checked before the first is written, so a missing upload stores nothing.
        if (!paths.All(static path => uploads.GetValueOrDefault(path)?.Bytes is not null))
            return Refuse(BackendError.BadRequest, "Nothing was sent");
        foreach (var path in paths)
        {
            // A failed write leaves the uploads pending, so finalize can be repeated; files before
            // it are already stored.
            if (Store(path, uploads[path].Bytes!) is { Ok: false } failure)
                return failure;
        }
        return Abort(paths);
    }

    static WebAnswer Abort(string[] paths)
    {
        foreach (var path in paths)
            uploads.Remove(path);
        return Reply(new BackendNothing());
    }

    // The key in the address is all the right that a transfer needs.
    static WebAnswer Transfer(string key, WebRequest request)
    {
        if (request.Method == "PUT" && uploads.Values.FirstOrDefault(upload => upload.Key == key) is { } upload)
        {
            // Until finalize, another PUT to the address replaces the bytes.
            upload.Bytes = request.Body ?? [];
            return WebAnswer.Of("");
        }
        // When no key matches, FirstOrDefault gives a pair whose Key is null, and the answer is
        // 404.
        return request.Method == "GET" && downloads.FirstOrDefault(file => file.Value == key).Key is { } path && Files.Load(path, Filled) is { } bytes
            ? new WebAnswer(200, bytes)
            : WebAnswer.Of("", 404);
    }
}
