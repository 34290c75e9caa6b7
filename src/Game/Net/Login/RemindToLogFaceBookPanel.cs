namespace Tobrellan.Game;

/// <summary>Tells what the sign-in with friends is good for, and starts it.</summary>
public class RemindToLogFaceBookPanel : TopPanel, ITellsOfLogin
{
    // From the template
    public Button ContinueBtn = null!;
    public SceneObject Reward = null!, Remind = null!;
    public SignInGift Gift = null!;

    public Action? OnLoginCompleted { get; set; }

    protected override bool ClosesOnBackdrop => true;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(OnConfirmClick);
    }

    protected override void Fill()
    {
        Reward.Shown = PlayerRuntimeData.GetFacebookIsRewarded() < 1;
        Remind.Shown = !Reward.Shown;
        Gift.Show();
    }

    public void OnConfirmClick()
    {
        VoiceManager.PlayTouch(true);
        UserLogin.Instance.LoginFacebook(OnLoginCompleted);
        Close();
    }
}
