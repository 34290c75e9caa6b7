/*
 * Runs a cycle that restarts itself: UpdateProgress waits for guests, DropDown decides whether the
 * spider comes and draws its reward, and ClimbUp ends the visit after a tap or when the idle time
 * is over. ResetSpiderStatus follows both a refused and a finished visit and starts the next wait.
 * Taps count only while status is Idle, and rewardID has to stay as drawn until ClimbUp has paid
 * it.
 */
namespace Tobrellan.Game;

/// <summary>The spider of Pumpkin Night. Now and then it comes down into the kitchen, and sometimes it brings a booster for whoever taps it.</summary>
public partial class HallowenSpiderCtrl : Component
{
    public enum SpiderStatus { Idle, DropDown, ClimbUp, None }

    const int resposerCustomerNum = 8, guestsBetween = 6;
    const int mostDrops = 3, chance = 50;   // percent
    const int gift = 100101, iconOrder = 158;

    public SpiderStatus status = SpiderStatus.None;
    public List<SceneObject> PositionsTrans = [];
    public SceneObject ElementsTrans = null!, rewardOriginTrans = null!;
    public SpineAnimCtrlBase SpineAnim = null!;
    public float IdleTime = 5.1f;
    public Dictionary<int, float> RewardsWeightDic = new() { [0] = 0.83f, [gift] = 0.17f };
    /// <summary>
    /// -1 while nothing is drawn, 0 after a draw that brings nothing, otherwise the id of the item.
    /// </summary>
    public int rewardID = -1;
    public uint spiderTag, spiderNum;   // guests at its last decision, and how often it has come

    Tween? delayClambUpTween;

    public override void OnFirstFrame() => Init();

    public void Init()
    {
        ElementsTrans = Child("Elements")!;
        rewardOriginTrans = ElementsTrans.Child("rewardOrigin")!;
        SpineAnim = ElementsTrans.Child("ani")!.Get<SpineAnimCtrlBase>()!;
        ElementsTrans.Child("button")!.Get<Button>()!.Click.Add(OnClick);
        // On an iPad the first place is left out, so the list needs a second one for FixPosition
        // to pick. A second Init would drop another place and add the click handler again.
        if (DifferentDeviceTool.IsIpad)
            PositionsTrans.RemoveAt(0);
        ResetSpiderStatus();
    }

    public IEnumerator<Wait> UpdateProgress()
    {
        // The two waits run one after the other. From a fresh start the first decision falls at id
        // 7; if the spider stays away each time, the next ones fall at 14 and 21, because the tag
        // moves along with each decision.
        while ((CustomerManager.CustomerSuffixID + 1) % resposerCustomerNum != 0)
            yield return Wait.Frame;
        while (CustomerManager.CustomerSuffixID >= spiderTag && CustomerManager.CustomerSuffixID <= spiderTag + guestsBetween)
            yield return Wait.Frame;
        // Ends without a reset, so no new wait starts and the spider is done. Only real visits are
        // counted, not refusals.
        if (spiderNum >= mostDrops)
            yield break;
        spiderTag = CustomerManager.CustomerSuffixID;
        DropDown();
    }

    public void DropDown()
    {
        // This is the chance that it stays away: a higher value makes the spider rarer.
        if (Rand.Int(0, 100) < chance)
        {
            ResetSpiderStatus();
            return;
        }
        spiderNum++;
        FixPosition();
        rewardID = RandomReward(RewardsWeightDic);
        status = SpiderStatus.DropDown;
        // The mood also names the way up: with a gift "kaixin_UP", without one "idle1_UP" or
        // "idle2_UP".
        var mood = rewardID > 0 ? "kaixin" : Rand.Int(0, 2) == 1 ? "idle1" : "idle2";
        PlayAnim(false, rewardID > 0 ? "kaixin_DOWN" : "xialuo", () =>
        {
            status = SpiderStatus.Idle;
            PlayAnim(true, rewardID > 0 ? "kaixin_idle" : mood, null);
            delayClambUpTween = Tweens.Call(IdleTime, () => ClimbUp(false, mood + "_UP")).Owner(this);
        });
    }

    public void FixPosition()
    {
        ElementsTrans.SetParent(PositionsTrans[Rand.Int(0, PositionsTrans.Count)]);
        ElementsTrans.LocalPosition = Vector3.Zero;
    }

    public void OnClick()
    {
        if (status == SpiderStatus.Idle)
            ClimbUp(true, "chijing");
    }

    public void ClimbUp(bool isClick, string climbUpAnimName)
    {
        status = SpiderStatus.ClimbUp;
        // Without this the timer would start a second climb after a tap.
        delayClambUpTween?.Kill();
        // Paid before the animation, because the reset at its end sets rewardID back to -1.
        if (isClick)
            ItemFlyAnim(rewardID, 1, [Object, null!, null!, GetRewardParentTrans()!]);
        PlayAnim(false, climbUpAnimName, ResetSpiderStatus);
    }

    public void ResetSpiderStatus()
    {
        rewardID = -1;
        SpineAnim.Object.Shown = false;
        status = SpiderStatus.None;
        Run(UpdateProgress());
    }

    public int RandomReward(Dictionary<int, float> map)
    {
        // Weights need not add up to 1. With 0.83 and 0.17 a draw of 0.5 falls below zero at the
        // first entry and gives 0; a draw of 0.9 leaves 0.07, falls below zero at the second and
        // gives the gift. An empty map, or a rest left by rounding, gives 0.
        var draw = Rand.Float(0, map.Values.Sum());
        foreach (var (reward, weight) in map)
        {
            draw -= weight;
            if (draw < 0)
                return reward;
        }
        return 0;
    }

    public void PlayAnim(bool loop, string animName, Action? complete)
    {
        SpineAnim.Object.Shown = true;
        SpineAnim.PlaySpineAnim(animName, loop, true, complete);
    }

    public SceneObject? GetRewardParentTrans() =>
        rewardID == gift ? UIManager.GetExistencePanelByName<InteractionPanel>("InteractionPanel")?.GetPropSockBtnTrans() : null;

    /// <summary>The booster is the player's before it flies.</summary>
    public void ItemFlyAnim(int propId, int num, List<SceneObject> targets)
    {
        if (propId <= 0)
            return;
        PropManager.AddProp(propId, num, false);
        var flight = new AnimationHelp.FlyItemData { startOrder = iconOrder, endOrder = iconOrder, isShopBuy = true, shopPropPos = rewardOriginTrans.Position };
        AnimationHelp.ShowTaskRewardsAnim(rewardOriginTrans, targets, [propId], [num], flight, null);
    }
}
