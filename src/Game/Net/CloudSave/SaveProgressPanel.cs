/*
 * Shows whether Facebook and Apple are connected, and lets each button switch its own. A connected
 * account is logged out; for the other case a login begins, which ends in SignedIn, where the
 * opener is told and the panel closes. RefreshBtnStatus reads the state from UserLogin, and the
 * click handlers act on what it last stored.
 */
namespace Tobrellan.Game;

/// <summary>The two ways to sign in, or out again. The title and the settings open it.</summary>
public class SaveProgressPanel : TopPanel, ITellsOfLogin
{
    public const int AppleSignInLanguageId = 201040;
    public const int AppleSignOutLanguageId = 201039;
    public const int FacebookSigninLanguageId = 201042;
    public const int FacebookSignOutLanguageId = 201041;

    // From the template
    public Button fbBtn = null!, appleBtn = null!;
    public Label fbBtnText = null!, appleBtnText = null!;
    public SceneObject FriendsTick = null!, AloneTick = null!;

    public Action? LoginWithFaceBookCB, LoginWithAppleCB;
    public Action? ReFreshSetSaveProgressBtnStatus;
    public bool isFBConnect, isAppleConnect;

    /// <summary>The title has opened it.</summary>
    public bool isLoadLogin;

    public Action? OnLoginCompleted { get; set; }

    public override void Init()
    {
        base.Init();
        fbBtn.Click.Add(OnFacebookBtnClick);
        appleBtn.Click.Add(OnAppleBtnClick);
    }

    /// <summary>
    /// The parameters are optional: a missing one, or one of another type, gives null or false.
    /// </summary>
    protected override void Fill()
    {
        LoginWithFaceBookCB = mParam?.GetParam("LoginCb") as Action;
        LoginWithAppleCB = mParam?.GetParam("LoginApple") as Action;
        isLoadLogin = mParam?.GetParam("isLoadLogin") is true;
        RefreshBtnStatus(true);
    }

    public override void Close()
    {
        base.Close();
        // The callbacks belong to one opening only, so the panel lets go of them here.
        LoginWithFaceBookCB = LoginWithAppleCB = null;
        isLoadLogin = false;
    }

    /// <summary>
    /// With isOpen true only this panel is brought up to date; false also tells the opener, as
    /// after a logout, when its own buttons may be out of date.
    /// </summary>
    public void RefreshBtnStatus(bool isOpen)
    {
        FriendsTick.Shown = isFBConnect = UserLogin.Instance.IsFacebookAvailable;
        AloneTick.Shown = isAppleConnect = UserLogin.Instance.IsAppleAvailable;
        fbBtnText.Text = LanguageManager.Instance.GetText(isFBConnect ? FacebookSignOutLanguageId : FacebookSigninLanguageId);
        appleBtnText.Text = LanguageManager.Instance.GetText(isAppleConnect ? AppleSignOutLanguageId : AppleSignInLanguageId);
        if (!isOpen)
            ReFreshSetSaveProgressBtnStatus?.Invoke();
    }

    public void OnFacebookBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        // This is tested before isFBConnect, so on the title the button does not log out. The
        // reminder panel takes over the login and gets the opener's callback; its OnLoginCompleted
        // leads back to SignedIn, so this panel closes as well.
        if (isLoadLogin)
        {
            if (UIManager.OpenPanel("RemindToLogFaceBookPanel", new UIParam().SetSingParam("LoginCb", LoginWithFaceBookCB)) is ITellsOfLogin reminder)
                reminder.OnLoginCompleted = SignedIn;
        }
        else if (isFBConnect)
        {
            Global.FBPFmanager.LogOutFacebook(null);
            RefreshBtnStatus(false);
        }
        else
        {
            UserLogin.Instance.LoginFacebook(SignedIn);
        }
    }

    public void OnAppleBtnClick()
    {
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        // Apple has no detour for the title: the stored state alone decides between login and
        // logout.
        if (!isAppleConnect)
        {
            UserLogin.Instance.LoginApple(SignedIn);
            return;
        }
        UserLogin.Instance.LogOutApple();
        RefreshBtnStatus(false);
    }

    // Taking the cloud's progress leads to another scene.
    void SignedIn()
    {
        if (this.Live() is null)
            return;
        ReFreshSetSaveProgressBtnStatus?.Invoke();
        OnLoginCompleted?.Invoke();
        Close();
    }
}
