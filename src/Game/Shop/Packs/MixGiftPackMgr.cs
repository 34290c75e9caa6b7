namespace Tobrellan.Game;

[Pending]
public partial class MixGiftPackMgr : Singleton<MixGiftPackMgr>
{
    public bool CheckActivityIsActive() => false;
    public int GetFrameId() => -1;
    public int GetAvatarId() => -1;
    public bool CheckAutoOpenPanel() => false;
    public string GetStartTime() => PlayerRuntimeData.GetMixGiftPackStartTime();
}
