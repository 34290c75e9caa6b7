using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Fetches one of the account's files as text.</summary>
public class PlayFabFileDownloader(string fileName)
{
    public const string NotFound = "File Not Found!";

    public string Error = "";
    public string FileString = "";

    public IEnumerator<Wait> Download()
    {
        BackendFiles? files = null;
        yield return UserLogin.Through(PlayFabAPICoroutines.GetFiles(list => files = list));
        if (files?.Addresses.GetValueOrDefault(fileName) is not { } address)
        {
            Error = files is null ? "The list of files could not be had" : NotFound;
            yield break;
        }

        // The address is all the right that it takes to read the file, so it stays out of the log.
        WebAnswer? answer = null;
        Web.Send(new WebRequest(address), came => answer = came);
        yield return Wait.Until(() => answer is not null);
        if (answer!.Ok)
            FileString = answer.Text;
        else
            Error = BackendClient.Trouble(answer);
    }
}
