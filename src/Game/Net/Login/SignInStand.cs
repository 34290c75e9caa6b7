namespace Tobrellan.Game;

/// <summary>Signs a player in as he would do it himself, for pictures and tests.</summary>
public static class SignInStand
{
    /// <summary>From any scene with a canvas, until the welcome has closed.</summary>
    public static void MeetFriends(Headless run)
    {
        UserLogin.Instance.LoginFacebook(null);
        Press(run, nameof(SignInSheet), "BG/ContinueBtn");
        Press(run, CommonDefine.Common.ConnectToFaceBookPanel, "BG/ContinueBtn");
        run.Until(() => UIManager.WinDic[CommonDefine.Common.ConnectToFaceBookPanel] is { IsOpened: false, IsAnimationing: false }, 10, "the end of the welcome");
    }

    /// <summary>Waits for the panel to come to rest, and taps.</summary>
    public static void Press(Headless run, string panel, string button)
    {
        run.Until(() => UIManager.GetExistencePanelByName<WinBase>(panel) is { IsOpened: true, IsAnimationing: false } && UiInput.Enabled, 60, panel);
        run.Tap(UIManager.WinDic[panel].Child(button)!.Path);
    }
}
