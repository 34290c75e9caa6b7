/*
 * Finds its picture and label by child name when filled, and grows from nothing to the asked scale
 * with an elastic overshoot once the delay is over.
 */
namespace Tobrellan.Game;

/// <summary>One of the things that a locked building will give.</summary>
public partial class LockBuildRewardItem : Component
{
    public Image RewardImg = null!;
    public Label RewardTxt = null!;

    public void FillInfo(int PropID, int Count)
    {
        // Both parts are bound here, so SetRewardTxt relies on this call.
        RewardImg = Child("ItemImg")!.Get<Image>()!;
        RewardTxt = Child("RewardTxt")!.Get<Label>()!;
        RewardImg.Sprite = PropIcon.ById(PropID, PlayerRuntimeData.PlayerSelectedWorld);
        RewardImg.NativeSize();
        SetRewardTxt(Count);
    }

    public void SetRewardTxt(int num) => RewardTxt.Text = $" x{num}";

    public void Show(float Duration, float DelayTime, float scale)
    {
        Object.LocalScale = Vector3.Zero;
        Object.ScaleTo(scale, Duration).Ease(Ease.OutElastic).Delay(DelayTime);
    }
}
