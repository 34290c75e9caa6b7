/*
 * Gives the id kept in PlayerRuntimeData and a fixed session ticket without a request; the other
 * methods here return without doing anything.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DmFacebookPlayFabManager : Component
{
    public string? GetLocalPlayFabID() => PlayerRuntimeData.GetPrePlayFabID();
    public void UpdatePlayFabDisplayName(string DisplayNameStr) { }
    public void UpPlayerStatistics() { }
    public static string SessionTicket => "local";   // the server inside the game knows everybody
    public System.Action? NewGiftCallback;
    public void AskPlayFabServerForSth(bool needDownPic) { }
    public void CheckCompensationGiftList() { }
}
