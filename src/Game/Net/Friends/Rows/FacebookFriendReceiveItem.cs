/*
 * Runs one row in either of two modes, picked by ThisIsRequest: asking for a heart or taking one.
 * ReFreshFriendItemState wires the buttons for the mode, and a tap locks the row through
 * SetWaiting until an answer callback runs. Success is noted in PlayerRuntimeData and slides the
 * row out, after which Leave takes it off the dialog; an error only unlocks it. The heroine's row
 * asks no network and, once asked, slides back in as a row to take from.
 */
namespace Tobrellan.Game;

/// <summary>Asks a friend for a heart, or takes the one he has sent. The heroine answers at once and needs no network.</summary>
public class FacebookFriendReceiveItem : HeartRow
{
    const int Heart = 100403;

    // They have their place already, or a second one would be lost at the limit.
    static int heartsOnTheWay;

    // From the template
    public Button ReceiveGiftBtn = null!, RequestBtn = null!;
    public SceneObject SendYouTxt = null!, AskTxt = null!;

    public bool ThisIsMiya => ThisInfo is null;

    public bool IsItemIsVez() => ThisIsMiya;
    public bool IsItemCanAccept() => !ThisIsRequest;
    public bool GetItemIsCanRequest() => ThisIsRequest && (ThisIsMiya ? PlayerRuntimeData.IsCanRequestFromVez() : PlayerRuntimeData.CanRequestFromFriend(PlayFabID));

    public override void ReFreshFriendItemState()
    {
        RequestBtn.Object.Shown = AskTxt.Shown = ThisIsRequest;
        ReceiveGiftBtn.Object.Shown = SendYouTxt.Shown = !ThisIsRequest;
        RequestBtn.Usable = ReceiveGiftBtn.Usable = HaveBackAct;
        // SetWaiting runs this method again at each lock and unlock. Without clearing, handlers
        // would pile up and one tap would send several calls.
        RequestBtn.Click.Clear();
        RequestBtn.Click.Add(ThisIsMiya ? RequestVez : OnRequestClick);
        ReceiveGiftBtn.Click.Clear();
        ReceiveGiftBtn.Click.Add(ThisIsMiya ? AcceptVezGift : OnAcceptOnClick);
    }

    public void ChangeRequestBtnState(bool CanUse) => RequestBtn.Usable = CanUse;

    // Asking

    public void OnRequestClick()
    {
        if (!TapOnline())
            return;
        SetWaiting(true);
        Global.FBPFmanager.RequestHeartFromFriendArr([PlayFabID], RequestSuccess, RequestError);
    }

    public void RequestSuccess() => FromDialogRequestAllSuccess(0.5f);

    public void RequestError()
    {
        Log.Info("The heart could not be taken");
        SetWaiting(false);
    }

    public void FromDialogBeginRequestAll_LockBtn() => SetWaiting(true);

    public void FromDialogRequestAllSuccess(float AniDelayTime)
    {
        PlayerRuntimeData.SetRequestFriendGift(PlayFabID, Today);
        ItemDoMoveToLeftAni(AniDelayTime);
    }

    public void RequestVez()
    {
        VoiceManager.PlayTouch(true);
        PlayerRuntimeData.RequestGiftFromVez();
        SetWaiting(true);
        // SlideOut is used directly, not ItemDoMoveToLeftAni, so Leave does not run and the row
        // stays in its dialog.
        SlideOut(0.5f).OnDone(() =>
        {
            ThisIsRequest = false;
            SetWaiting(false);
            // The slide ended at -Away. The row jumps to +Away while out of sight, so that it
            // comes in from the other side.
            ItemBg.LocalPosition = ItemBg.LocalPosition with { X = Away };
            ItemBg.MoveLocalXTo(0, SlideSeconds).Ease(Ease.OutCubic);
        });
    }

    // Taking

    public void OnAcceptOnClick()
    {
        if (!TapOnline() || !HasRoom())
            return;
        SetWaiting(true);
        // Counted before the call goes out; AcceptSuccess and AcceptError each take one off again,
        // so the count returns to where it was.
        heartsOnTheWay++;
        Global.FBPFmanager.AcceptHeartFromFriendArr([PlayFabID], AcceptSuccess, AcceptError);
    }

    public void AcceptSuccess()
    {
        // Goes down before TakeHeart books the heart, or the same heart would count twice in
        // HasRoom.
        heartsOnTheWay--;
        TakeHeart(slideAfter: 1);
    }

    public void AcceptError()
    {
        heartsOnTheWay--;
        SetWaiting(false);
    }

    public void AcceptVezGift()
    {
        VoiceManager.PlayTouch(true);
        if (!HasRoom())
            return;
        SetWaiting(true);
        PlayerRuntimeData.GetGiftFromVez();
        TakeHeart(slideAfter: 0.5f);
    }

    bool HasRoom()
    {
        // If the limit were 5, a player with 4 hearts and 1 on the way would be refused, since 4 +
        // 1 is not below 5.
        var hasRoom = PlayerRuntimeData.PlayerEnergy() + heartsOnTheWay < CommonDefine.Common.GetPlayerMaxEnergy() && !PropManager.IsUseSuperHeart;
        if (!hasRoom)
            ParentDialog.Live()?.OpenFullHeartHint();
        return hasRoom;
    }

    void TakeHeart(float slideAfter)
    {
        // Booked and saved before the check for a live row, so a heart still arrives when the
        // dialog was closed during the call.
        PlayerRuntimeData.PlayerEnergy(1, false);
        PlayerRuntimeData.Save();
        if (this.Live() is null)
            return;
        ReceiveGiftBtn.Child("Image")!.Shown = false;
        AnimationHelp.ShowBoughtHeartFlyToHud(ReceiveGiftBtn.Object, Heart, 1, static () => Global.ChangeHubAddTimeBtnStatus(false));
        ItemDoMoveToLeftAni(slideAfter);
    }

    protected override void Leave(FacebookFriendDialog dialog) => dialog.ReceiveGroupItemRemove(this, isAccept: !ThisIsRequest);
}
