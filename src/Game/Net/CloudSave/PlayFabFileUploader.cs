/*
 * Serializes the current save and puts it into the account's file in three backend steps: ask for
 * an address, put the bytes there, finalize. Upload is the way in; it wraps UploadProcess in a
 * lock and leaves its outcome in Error and SentStamp.
 */
using System.Text.Json;
using Tobrellan.Services;
using static Tobrellan.Game.PlayFabAPICoroutines;
using static Tobrellan.Game.UserLogin;

namespace Tobrellan.Game;

/// <summary>Sends the player's record to the account. The file there changes only with the last step.</summary>
public class PlayFabFileUploader(string fileName)
{
    /// <summary>
    /// Shared by all instances: a second upload ends at once with an Error and leaves Changes as it
    /// was.
    /// </summary>
    static bool _lock;

    /// <summary>Rises whenever an upload begins or ends.</summary>
    public static int Changes { get; private set; }

    /// <summary>Empty after a success.</summary>
    public string Error = "";

    /// <summary>The stamp in the record that was sent.</summary>
    public string? SentStamp { get; private set; }

    public IEnumerator<Wait> Upload()
    {
        Error = _lock ? "it is still on its way" : "";
        if (_lock)
            yield break;
        _lock = true;
        Changes++;
        yield return Through(UploadProcess());
        _lock = false;
        Changes++;
        Log.Info(Error == "" ? $"{fileName} is in the cloud" : $"{fileName} was not uploaded: {Error}");
    }

    public IEnumerator<Wait> UploadProcess()
    {
        if (PlayerRuntimeData.SaveDataRef is not { } save || DmFacebookPlayFabManager.PlayFabEntity is not var (id, type))
        {
            Error = "There is no record or no account";
            yield break;
        }

        (BackendFiles? Files, BackendError? Error) begun = default;
        yield return Through(InitiateFileUploads(fileName, id, type, (files, error) => begun = (files, error)));
        if (begun.Files?.Addresses.Values.FirstOrDefault() is not { } address)
        {
            Error = begun.Error?.Message ?? "The backend named no address";
            // An operation still pending is aborted to clear the way for a later upload; this one
            // ends with its Error all the same.
            if (begun.Error?.Code != BackendError.FileOperationPending)
                yield break;
            Log.Info("Entity File Operation Pending");
            yield return Through(AbortFileUploads(fileName, id, type));
            yield break;
        }

        // Stamp and bytes are taken with no wait between them, so SentStamp matches the record
        // sent even if the save is stamped anew during the put.
        SentStamp = save.SaveTimeStamp;
        var payload = JsonSerializer.SerializeToUtf8Bytes(save, SaveJson.WithNulls.TableItem);
        yield return Through(SimplePutCall(address, payload, (_, error) => Error = error ?? ""));
        // After a failed put the abort leaves Error standing; otherwise finalizing sets it to its
        // own outcome.
        yield return Through(Error != "" ? AbortFileUploads(fileName, id, type) : FinalizeFileUpload(fileName, id, type, (_, error) => Error = error?.Message ?? ""));
    }
}
