/*
 * Gives its subclasses a row of hearts and the buttons for asking friends and sending to them.
 * Init wires the buttons; subclasses call ShowHearts whenever the count may have changed. Both
 * friend buttons go through WithFriends, which checks network and login before the friends dialog
 * replaces this one.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>What the dialogs about hearts share: the row of hearts, and asking friends for some or sending them.</summary>
public abstract class HeartDialog : WinBase
{
    const string Friends = "FacebookFriendDialog";

    // From the template
    public SceneObject Hearts = null!;
    public Button AskBtn = null!, SendBtn = null!;

    protected static int MostHearts => CommonDefine.Common.GetPlayerMaxEnergy();

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        AskBtn.Click.Add(OnAskBtnClick);
        SendBtn.Click.Add(OnSendBtnClick);
        CloseBtn!.Click.Add(Close);
        Get<Button>()?.Click.Add(Close);
    }

    protected void ShowHearts()
    {
        // The first heart is the pattern, so the template needs at least one. Copies are kept and
        // only added when the maximum grows.
        while (Hearts.Count < MostHearts)
            Hearts[0].Copy(Hearts);
        for (var i = 0; i < Hearts.Count; i++)
        {
            // Hearts beyond the maximum are hidden rather than removed.
            Hearts[i].Shown = i < MostHearts;
            Hearts[i].Child("Full")!.Shown = i < PlayerRuntimeData.PlayerEnergy();
        }
        // Up to five hearts keep full size; eight shrink to 5 / 8 = 0.625, so the row stays as
        // wide.
        Hearts.LocalScale = new(Math.Min(1, 5f / MostHearts));
    }

    public void OnAskBtnClick() => WithFriends(OpenFriendDialog_Receive);
    public void OnSendBtnClick() => WithFriends(OpenFriendDialog_Send);
    public void OpenFriendDialog_Receive() => OpenFriendDialog("receive");
    public void OpenFriendDialog_Send() => OpenFriendDialog("send");

    void WithFriends(Action open)
    {
        VoiceManager.PlayTouch(true);
        if (CommonDefine.Common.OpenCommNetErrorDialog())
            return;
        if (UserLogin.Instance.IsFacebookAvailable)
            open();
        else
            UserLogin.Instance.LoginFacebook(null);
    }

    void OpenFriendDialog(string page)
    {
        UIManager.OpenPanel(Friends, new UIParam().SetSingParam("toggle", page));
        Close();
    }
}
