/*
 * Sends a heart by one of two backend calls: a plain gift, or the answer to a friend's request.
 * Both go through Give, which locks the row and shares the same callbacks. Success notes today's
 * date for the friend and slides the row out; an error unlocks it for another try. The FromDialog
 * methods let the dialog do the same steps for many rows with one call of its own.
 */
namespace Tobrellan.Game;

/// <summary>Gives a friend a heart, unasked or because he has asked.</summary>
public class FacebookFriendSendItem : HeartRow
{
    // From the template
    public Button SendBtn = null!;
    public SceneObject RequestTxt = null!, PlainTxt = null!;

    public bool GetItemIsCanSend() => PlayerRuntimeData.CanSentGift(PlayFabID);
    public bool ItemIsBeRequested() => ThisIsRequest;

    public override void ReFreshFriendItemState()
    {
        SendBtn.Usable = HaveBackAct;
        (RequestTxt.Shown, PlainTxt.Shown) = (ThisIsRequest, !ThisIsRequest);
        SendBtn.Click.Clear();
        // ThisIsRequest picks the handler here, so a change of it takes effect only after another
        // refresh.
        SendBtn.Click.Add(ThisIsRequest ? AcceptFriendRequest : OnSendClick);
    }

    public void OnSendClick() => Give(Global.FBPFmanager.SendHeartToFriendArr);
    public void AcceptFriendRequest() => Give(Global.FBPFmanager.AcceptFriendRequestForHeartArr);

    void Give(Action<List<string>, Action?, Action?> script)
    {
        if (!TapOnline())
            return;
        SetWaiting(true);
        script([PlayFabID], SuccessSendHeartCallBack, ErrorSendHeartCallBack);
    }

    public void SuccessSendHeartCallBack() => FromDialogSendAllSuccess(0.5f);

    public void ErrorSendHeartCallBack()
    {
        Log.Info("The heart could not be sent");
        SetWaiting(false);
    }

    public void FromDialogBeginSendAllLockBtn() => SetWaiting(true);

    public void FromDialogSendAllSuccess(float AniDelayTime)
    {
        // Written even when the row is gone, because the heart has been sent all the same; only
        // the burst needs a live row.
        PlayerRuntimeData.SetGiftSentDate(PlayFabID, Today);
        if (this.Live() is not null)
            SendBtn.Child("Burst")!.Shown = true;
        ItemDoMoveToLeftAni(AniDelayTime);
    }

    protected override void Leave(FacebookFriendDialog dialog) => dialog.SendGroupItemRemove(this, isNormal: !ThisIsRequest);
}
