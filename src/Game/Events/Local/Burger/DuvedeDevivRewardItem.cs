/*
 * Shows one chest as closed, waiting or opened, and pays it out. The panel calls SetItemInfo to
 * bind it to a point, then SetRewardState to draw it, and GetRewards when its turn comes. When the
 * gift has been shown, ReceivedRewardCallBack tells the panel through GetRewardAction, which lets
 * the next chest follow.
 */
using Tobrellan.Game.CommonDefine;
using static Tobrellan.Game.HiddenTopUI;

namespace Tobrellan.Game;

/// <summary>A chest of the burger event. It tells what it holds, and opens by itself when its stage is done.</summary>
public sealed class DuvedeDevivRewardItem : Component
{
    const int EnergyPoint = 2;
    const int WoodenChests = 2;   // on the shelf

    // From the template
    public Image rewardImage = null!;
    public List<Sprite> spriteList = [];   // closed, open
    public SceneObject giftBackPSTrans = null!, Tick = null!;
    public ClipPlayer boxImgAnim = null!;
    public Button thisBtn = null!;

    // From the panel
    public System.Action<int>? GetRewardAction;
    public RewardBubble? ShowRewardAction;
    public System.Action? HideHUDAction;

    public bool hasOpened;

    List<Goods> rewardList = [];
    /// <summary>
    /// An avatarItemId of -1 means no picture; the panel chooses its next step by it.
    /// </summary>
    int checkPoint, avatarItemId = -1;

    static DuvedeDevivDataMgr Burger => DuvedeDevivDataMgr.Instance;

    /// <summary>
    /// GetScoreByCheckPoint adds up the points up to this one, so they must rise through the table:
    /// for 3 out of 2, 3 and 5 the chest needs a score of 5.
    /// </summary>
    public bool IsReached => checkPoint > 0 && Burger.TotalScore >= Burger.GetScoreByCheckPoint(checkPoint);

    bool IsLast => checkPoint == Burger.FinalNeedScore;

    public override void OnCreate() => thisBtn.Click.Add(ShowRewards);

    public int GetCheckPoint() => checkPoint;

    public void SetItemInfo(int point)
    {
        checkPoint = point;
        // Contents and picture are fixed here, before the grant, so the chest can still report the
        // picture after the player owns it.
        rewardList = Burger.ContentsOf(point);
        hasOpened = Burger.GetPointReceivedState(point);
        avatarItemId = -1;
        if (IsLast)
            SetAvatarReward();
    }

    public void SetAvatarReward()
    {
        if (Burger.CheckAvatarIsUnLock() > 0)
            avatarItemId = Burger.GetAvatarItemId();
    }

    public void SetRewardState()
    {
        ChangeBoxState(hasOpened);
        var isWaiting = !hasOpened && IsReached;
        giftBackPSTrans.Shown = isWaiting;
        boxImgAnim.Play(isWaiting ? "shake" : "rest");
        thisBtn.Usable = !hasOpened;
    }

    public void ChangeBoxState(bool isOpened)
    {
        rewardImage.Sprite = spriteList[isOpened ? 1 : 0];
        Tick.Shown = isOpened;
    }

    public void ShowRewards()
    {
        // Only a chest still out of reach shows its contents on a tap; a reached one opens by
        // itself.
        if (!hasOpened && !IsReached)
            ShowRewardAction?.Toggle(Object, rewardList, avatarItemId);
    }

    /// <summary>The player has it all, saved, before the box is seen.</summary>
    public void GetRewards()
    {
        SetHUD();
        // The panel looks for the first reached chest that is not opened, so this must be set
        // before the callback sends it searching again.
        hasOpened = true;
        Burger.SetCheckPointRewardState(checkPoint, true);
        Gift.Grant(rewardList);
        DataAnalysis.DuvedeDeviv(PlayerRuntimeData.GetDuvedeDevivDataInfo()?.EventId ?? 0, "getRewards", Burger.TotalScore, Burger.TotalScore, Burger.GetStageByPoint(checkPoint));
        SetRewardState();
        // The kind of box is 2 for the last stage, 0 for stages 1 and 2, and 1 for those between.
        Gift.Show(rewardList, Object, IsLast ? 2 : Burger.GetStageByPoint(checkPoint) <= WoodenChests ? 0 : 1, ReceivedRewardCallBack, Common.GiftBoxAnimObjName.DuvedeDeviv);
        UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel")?.SetGiftEndPos(new(0, -100, 0));
        Burger.NotifyDuvedeDevivCanGetReward();
    }

    // What is given flies to the counter above.
    void SetHUD()
    {
        // A hide still pending from this chest would take the counter away too early.
        Cancel("HideHUD");
        if (checkPoint == EnergyPoint)
            InviteFriendsWindow.ShowCounters(HUDType.Power);
        else if (IsLast)
            InviteFriendsWindow.ShowCounters(HUDType.Diamond);
    }

    /// <summary>
    /// After and Cancel refer to this method by its name as text, so a rename must change them too.
    /// </summary>
    public void HideHUD() => HideHUDAction?.Invoke();

    void ReceivedRewardCallBack()
    {
        if (checkPoint == EnergyPoint || IsLast)
            After(2, "HideHUD");
        // Runs at once, without waiting for the counter to hide.
        GetRewardAction?.Invoke(avatarItemId);
    }
}
