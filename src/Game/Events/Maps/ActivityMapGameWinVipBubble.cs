/*
 * Keeps a reward dictionary that starts empty; its methods change nothing, and GetRewardItem
 * returns null, which callers must expect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityMapGameWinVipBubble : Component
{
    public Dictionary<int, int> RewardDict = [];

    public void SetData(int restaurantId) { }
    public void SetHandler(Action? unlockAction, Action? claimAction) { }
    public void Refresh(bool playShowAnim) { }
    public SceneObject? GetRewardItem(int id) => null;
    public void Claim() { }
    public void InitRewardDict() { }
}
