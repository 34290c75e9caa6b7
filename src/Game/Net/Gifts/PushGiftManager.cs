namespace Tobrellan.Game;

[Pending]
public partial class PushGiftManager : Singleton<PushGiftManager>
{
    public List<PushGiftInfo> GetGiftList() => [];
    public void AddGiftInfo(PushGiftInfo gift) { }
    public void RemoveGift(PushGiftInfo gift) { }
    public void ConsumeCurGift(RewardGiftType kind) { }
    public void ClearPlayfabGiftList() { }
    public string? GetPlayFabGiftItemInstanceId() => null;
    public void SetNewGiftCallback(Action<bool>? callback) { }
    public void ReFreshPlayfabGiftList(List<PushGiftInfo>? items) { }
}
