namespace Tobrellan.Game;

[Pending]
public partial class DmFacebookPlayFabManager
{
    public string? GetLocalPlayFabID() => PlayerRuntimeData.GetPrePlayFabID();
    public void UpdatePlayFabDisplayName(string DisplayNameStr) { }
    public void UpPlayerStatistics() { }
}
