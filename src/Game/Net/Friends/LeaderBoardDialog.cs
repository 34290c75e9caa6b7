namespace Tobrellan.Game;

/// <summary>Ranks players by their stars. It knows of no others yet: both tabs hold the player alone.</summary>
[Pending]
public partial class LeaderBoardDialog : WinBase
{
    public delegate void CheckToggleCallBack(bool state);

    // From the template
    public Toggle FriendsToggle = null!, GlobalToggle = null!;
    public Label PlayerName = null!, Score = null!;

    public CheckToggleCallBack? CheckCallBack;

    public override void OnCreate() => FriendsToggle.Changed.Add(isOn => CheckCallBack?.Invoke(isOn));

    public void Init(bool state, string cellPath, CheckToggleCallBack callback, ELeaderBoardWindowType windowType)
    {
        CheckCallBack = callback;
        (windowType == ELeaderBoardWindowType.ELBWT_Friends ? FriendsToggle : GlobalToggle).IsOn = true;
    }

    public void RefreshViewPanel()
    {
        PlayerName.Text = PlayerRuntimeData.PlayerLocalName();
        Score.Text = PlayerRuntimeData.PlayerGetTotalStars().ToString();
    }

    public void RefreshBgImg()
    {
        ChangePanelBg.Instance.ChangeBg($"{PlayerRuntimeData.LevelInfo?.diff ?? 0}", ChangePanelBg.EChangeBg.ECB_LeaderBoard, [Child("BG/Frame")]);
        GlobalToggle.IsOn = true;
        RefreshViewPanel();
    }
}
