using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A friend and one thing to do about a heart. When that is done the row slides out and leaves its dialog.</summary>
public abstract class HeartRow : Component
{
    public const string Vez = "Vez";

    protected const float SlideSeconds = 0.7f;

    // From the template
    public SceneObject ItemBg = null!, FriendPhoto = null!;
    public Label FriendNameTxt = null!;

    public string PlayFabID = Vez, FB_Name = Vez;
    public bool ThisIsRequest;

    /// <summary>No call is on its way.</summary>
    public bool HaveBackAct = true;

    public Friend? ThisInfo;

    protected FacebookFriendDialog? ParentDialog;

    bool inAniMove;

    protected float Away => 1.2f * Object.Box!.Width;

    protected static string Today => DateText.Write(Global.GetLocalTime());

    /// <summary>Without a friend it is the heroine's row.</summary>
    public void SetItemInfo(SceneObject ParentGo, Friend? friend, bool isRequest)
    {
        (ParentDialog, ThisInfo, ThisIsRequest) = (ParentGo.Get<FacebookFriendDialog>(), friend, isRequest);
        if (friend is not null)
        {
            (PlayFabID, FB_Name) = (friend.userId ?? "", friend.displayName ?? "");
            CommonDefine.Common.CheckAndSetPlayerLocalPhoto(FriendPhoto, friend.avatarUrl, PlayFabID, 0);
        }
        FriendNameTxt.Text = FB_Name;
        ReFreshFriendItemState();
    }

    public string GetItemPlayFabID() => PlayFabID;

    public abstract void ReFreshFriendItemState();

    public void FromDialogSendErrorUnLockBtn() => SetWaiting(false);

    public void ItemDoMoveToLeftAni(float delayTime)
    {
        if (inAniMove || this.Live() is null)
            return;
        inAniMove = true;
        SlideOut(delayTime).OnDone(() =>
        {
            Object.Shown = false;
            if (ParentDialog.Live() is { } dialog)
                Leave(dialog);
        });
    }

    protected abstract void Leave(FacebookFriendDialog dialog);

    protected Tween SlideOut(float delay) => ItemBg.MoveLocalXTo(-Away, SlideSeconds).Ease(Ease.InBack).Delay(delay);

    /// <summary>False, and the player told, without a network.</summary>
    protected static bool TapOnline()
    {
        VoiceManager.PlayTouch(true);
        return !CommonDefine.Common.OpenCommNetErrorDialog();
    }

    // Answers may come when the row is gone.
    protected void SetWaiting(bool isWaiting)
    {
        HaveBackAct = !isWaiting;
        this.Live()?.ReFreshFriendItemState();
    }
}
