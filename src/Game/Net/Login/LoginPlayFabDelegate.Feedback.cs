using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

// What the player sees of a sign-in that he asked for.
public partial class LoginPlayFabDelegate
{
    public const int LoginFacebookFailedPanelTitleId = 200169;
    public const int LoginFacebookFailedPanelBodyTextId = 200023;
    public const int LoginAppleFailedPanelTitleId = 201045;
    public const int LoginAppleFailedPanelBodyTextId = 201044;

    const string Busy = "BusynessDialog";

    public IEnumerator<Wait> WillBeginLoginWithPlatform()
    {
        ChangeGameStatus(EPlayerGameStatus.EPGS_Busyness);
        UIManager.OpenPanel(Busy);
        yield break;
    }

    public IEnumerator<Wait> OnAuthorizeFacebookCompleted()
    {
        PlayerRuntimeData.SetFacebookID(SocialNetwork.UserId);
        PlayerRuntimeData.SetAccessToken(SocialNetwork.AccessToken);
        PlayerRuntimeData.SetLastFacebookLoginDate(Global.GetLocalTime());
        DmFacebookPlayFabManager.ShowFriendsOnMap();
        yield break;
    }

    // Failures
    public IEnumerator<Wait> OnAuthorizeFacebookCancelled() => OnLoginFacebookFailed("");
    public IEnumerator<Wait> OnAuthorizeFacebookFailed(string error) => OnLoginFacebookFailed(error);
    public IEnumerator<Wait> OnLoginFacebookFailed(string error) => Fail(LoginFacebookFailedPanelTitleId, LoginFacebookFailedPanelBodyTextId);
    public IEnumerator<Wait> OnAuthorizeAppleCancelled() => OnLoginAppleFailed("");
    public IEnumerator<Wait> OnAuthorizeAppleFailed(string error) => OnLoginAppleFailed(error);
    public IEnumerator<Wait> OnLoginAppleFailed(string error) => Fail(LoginAppleFailedPanelTitleId, LoginAppleFailedPanelBodyTextId);

    // Only the first identity that is linked brings a gift.
    public IEnumerator<Wait> OnLoginFacebookCompleted(bool isFirstTime) => Welcome("ConnectToFaceBookPanel", isFirstTime && !UserLogin.Instance.HasLinkedAppleAccount);
    public IEnumerator<Wait> OnLoginAppleCompleted(bool isFirstTime) => Welcome("ConnectToApplePanel", isFirstTime && !UserLogin.Instance.HasLinkedFacebookAccount);

    public void CloseLoadingPanel()
    {
        ChangeGameStatus(EPlayerGameStatus.EPGS_Idle);
        UIManager.ClosePanel(Busy);
    }

    public void OpenFailMessagePanel(int titleTextId, int bodyTextId)
    {
        var words = LanguageManager.Instance;
        UIManager.OpenPanel("CommonSmallDialog", new UIParam().SetSingParam("title", words.GetText(titleTextId)).SetSingParam("info", words.GetText(bodyTextId)));
    }

    public bool CanShowProgressReplacePanel() => Scenes.Active.Name.Contains("City") || Scenes.Active.Name.Contains("StartUp");

    IEnumerator<Wait> Fail(int titleTextId, int bodyTextId)
    {
        CloseLoadingPanel();
        OpenFailMessagePanel(titleTextId, bodyTextId);
        yield break;
    }

    IEnumerator<Wait> Welcome(string panel, bool withGift)
    {
        CloseLoadingPanel();
        DmFacebookPlayFabManager.ShowFriendsOnMap();
        var param = new UIParam();
        if (withGift)
            param.SetSingParam(ConnectToThirdPlatformPanel.GiftKey, "true");
        yield return ShowUntilClosed(panel, param);
        if (Global.Instance.AfterCompareTimeStamp_NeedReplace && CanShowProgressReplacePanel())
            yield return ShowUntilClosed("GameProgressReplaceDialog", null);
    }

    static Wait ShowUntilClosed(string panel, UIParam? param)
    {
        UIManager.OpenPanel(panel, param);
        return Wait.Until(() => !UIManager.CheckPanelOpeningByName(panel));
    }
}
