namespace Tobrellan.Game;

/// <summary>The friends dialog has taken its place; only the developer panel still leads here.</summary>
public class SendEnergyPanel : TopPanel
{
    // From the template
    public Button LinkFacebookBtn = null!, OpenReceiveBtn = null!;

    public override void Init()
    {
        base.Init();
        LinkFacebookBtn.Click.Add(OnLinkFacebook);
        OpenReceiveBtn.Click.Add(OnOpenFacebookFriendDialog);
    }

    protected override void Fill() => Log.Warn("SendEnergyPanel is retired and should not be opened");

    public void OnLinkFacebook()
    {
        VoiceManager.PlayTouch(true);
        CommonDefine.Common.OpenCommNetErrorDialog();
    }

    public void OnOpenFacebookFriendDialog()
    {
        VoiceManager.PlayTouch(true);
        if (!CommonDefine.Common.OpenCommNetErrorDialog())
            Close();
    }

    public void OpenLinkFacebook() { }
}
