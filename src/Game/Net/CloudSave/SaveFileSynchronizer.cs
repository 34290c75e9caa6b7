/*
 * Decides by time stamps whether this device may overwrite the cloud's save. Synchronize downloads
 * the cloud's copy into PlayerRuntimeData.ServerData; a stamp other than the remembered one raises
 * the replace question, while an equal one, or no file at all, leads to an upload. A successful
 * upload remembers the stamp it sent, which lets the next comparison match.
 */
using System.Text.Json;
using static Tobrellan.Game.UserLogin;

namespace Tobrellan.Game;

/// <summary>
/// Backs the save up, as long as the cloud's copy is this device's own last upload. Any other copy is left alone until the
/// player has chosen between the two.
/// </summary>
public class SaveFileSynchronizer
{
    public const string SaveFileName = "SaveData";
    public const string TimeStamp = "UTCTimeStamp";

    public static bool isUploading;

    public IEnumerator<Wait> Synchronize()
    {
        // An upload that begins and ends during the download raises this count by 2, though
        // isUploading is false again by then.
        var uploadsBefore = PlayFabFileUploader.Changes;
        var hasCopy = false;
        var error = "";
        yield return Through(DownloadFile(SaveFileName, text => hasCopy = TakeCopy(text), text => error = text));

        // What came while this device was uploading may be the copy before or after: its stamp tells nothing.
        if (PlayerRuntimeData.SaveDataRef is null || isUploading || uploadsBefore != PlayFabFileUploader.Changes)
            yield break;
        // Only a file reported as not found counts as an empty cloud. After another error, or with
        // a copy that cannot be read, nothing is uploaded.
        if (hasCopy && hasDifference())
            Global.Instance.SetNeedReplaceSaveData(true);
        else if (hasCopy || error == PlayFabFileDownloader.NotFound)
            yield return Through(UploadSaveFile());
    }

    /// <summary>
    /// Text that cannot be parsed throws before the return; DownloadFile catches that, and hasCopy
    /// stays false.
    /// </summary>
    static bool TakeCopy(string text)
    {
        PlayerRuntimeData.ServerData = DmSaveData.MakeSound(JsonSerializer.Deserialize(text, SaveJson.WithNulls.TableItem));
        return true;
    }

    public bool hasDifference()
    {
        // The stamp kept with the player's data goes first; if it is null or empty, the one in
        // Prefs is used.
        var local = PlayerRuntimeData.GetLocalSaveTimeStamp() is { Length: > 0 } stamp ? stamp : Prefs.Text(TimeStamp);
        var cloud = PlayerRuntimeData.ServerData?.SaveTimeStamp;
        Log.Info($"serverTimeStamp:{cloud}    localTimeStamp: {local}");
        return local != cloud;
    }

    public bool canSkipProgressCompare() => PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_FirstEnterGame);

    public IEnumerator<Wait> UploadSaveFile()
    {
        if (isUploading)
        {
            Log.Info("The save is still on its way to the cloud: the next one waits");
            yield break;
        }
        isUploading = true;
        PlayerRuntimeData.SetSaveTimeStamp();
        var uploader = new PlayFabFileUploader(SaveFileName);
        yield return Through(uploader.Upload());
        isUploading = false;
        // After a failure the old stamp stays, since it still describes this device's last
        // successful upload.
        if (uploader.Error == "")
            PlayerRuntimeData.SetLocalSaveTimeStamp(uploader.SentStamp);
    }

    public IEnumerator<Wait> DownloadFile(string fileName, Action<string> resultCallback, Action<string> errorCallback)
    {
        var downloader = new PlayFabFileDownloader(fileName);
        yield return Through(downloader.Download());
        try
        {
            if (downloader.FileString != "")
                resultCallback(downloader.FileString);
        }
        catch (Exception problem)
        {
            Log.Warn($"The cloud's file {fileName} cannot be read: {problem.Message}");
        }
        if (downloader.Error != "")
            errorCallback(downloader.Error);
    }
}
