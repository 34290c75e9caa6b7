/*
 * Shows on the win panel what the pass would pay, with the offer button hidden once the pass is
 * owned. SetData leads to InitUI, which counts the rewards and lays them out; Refresh later draws
 * the same RewardDict again and can let the counts grow after a new level. Claim only marks the
 * levels as received and grants nothing itself.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The pass bubble on the win panel. What its owner is paid flies out of it.</summary>
public partial class ActivityMapGameWinVipBubble : ActivityMapVipBubbleBase
{
    static readonly Vector3 above = new(0, 700, 0);

    Action? unlockAction;
    Tween? drop;

    public virtual void SetHandler(Action? unlockAction, Action? claimAction) => this.unlockAction = unlockAction;

    public override void OnVipButtonClick() => unlockAction?.Invoke();

    public override void InitUI()
    {
        SetUIShowWithRestaurantId();
        InitRewards();
    }

    public virtual void InitRewards()
    {
        ShowRewards();
        ShowOffer();
    }

    public virtual void Refresh(bool playShowAnim)
    {
        ShowOffer();
        if (RewardDict.Count == 0)
            return;
        // A repeated level has not added anything.
        var wasNormal = CDManager.Data<LevelInfoTable>().GetActivityRestaurantMaxNormalLevel(city, restaurantId) >= Festival.GetActivityRestaurantLastEnteredMaxLevel(restaurantId);
        LayOut(playShowAnim && wasNormal);
    }

    void ShowOffer() => vipButton?.Object.Shown = !Festival.GetActivityVipState(restaurantId);

    public virtual SceneObject? GetRewardItem(int id)
    {
        // An item's SetData names its object after the reward id, which this lookup relies on; the
        // result is null when no child has that name.
        var item = Shelf.Child($"{id}");
        item?.LocalAngles = Vector3.Zero;
        return item;
    }

    /// <summary>Whoever asks for this pays the rewards out.</summary>
    public virtual void Claim()
    {
        if (!Festival.GetActivityVipState(restaurantId))
            return;
        Festival.SetActivityRestaurantReceivedVIPRewardLevels(city, restaurantId);
        vipButton?.Object.Shown = false;
    }

    public virtual void PlayShowAnim()
    {
        // The bubble starts at 700, overshoots to -80, bounces to 0 and rests at -25. An earlier
        // drop is killed so that two tweens do not pull at one position.
        drop?.Kill();
        Object.LocalPosition = above;
        drop = Tweens.Line().Then(Object.MoveLocalTo(new Vector3(0, -80, 0), 0.3)).Then(Object.MoveLocalTo(Vector3.Zero, 0.1)).Then(Object.MoveLocalTo(new Vector3(0, -25, 0), 0.06));
    }
}
