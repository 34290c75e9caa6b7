/*
 * Names the mix gift campaign as the event to request, and reports it as inactive, with no frame,
 * avatar or panel of its own. Only the start time comes from the player's data.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MixGiftPackMgr : Singleton<MixGiftPackMgr>, RemoteActivity
{
    public List<EventNameAndQueryId> GetRequestInformations() => [new(RemoteActivityManager.CampaignMixGift, -1)];
    public virtual void InitMixGiftPackInfo(TobrellanApi.InGameEvent inGameEvent) { }
    public bool CheckActivityIsActive() => false;
    public int GetFrameId() => -1;
    public int GetAvatarId() => -1;
    public bool CheckAutoOpenPanel() => false;
    public string GetStartTime() => PlayerRuntimeData.GetMixGiftPackStartTime();

    // What the hub asks
    public string GetEndTime() => "";
}
