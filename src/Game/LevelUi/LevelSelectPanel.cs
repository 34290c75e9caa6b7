namespace Tobrellan.Game;

/// <summary>Before a level: what it asks for, the boosters to take along, and the way in.</summary>
public partial class LevelSelectPanel : WinBase
{
    const float HeroineLeaves = 0.2f;

    public LevelSelectFillInfo? LevelSelectFillinfo;
    public LeaderBoardDialog? LeaderBoardComponent;
    public List<Image> lightObjs = [];

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        LevelSelectFillinfo ??= Child("BG/LevelSelectInfo")?.Get<LevelSelectFillInfo>();
        LeaderBoardComponent ??= Child("BG/LeaderBoardDialog")?.Get<LeaderBoardDialog>();
        CloseBtn = LevelSelectFillinfo?.GetCloseBtn();
        CloseBtn?.Click.Add(OnClickExit);
    }

    public override void Open()
    {
        var level = PlayerRuntimeData.PlayerSelectedLevel;
        Log.Info($"Open LevelSelectPanel {level}");
        if (!PlayerRuntimeData.IsVaildLevel(level))
        {
            DataAnalysis.RecordLogMessage($"Error!:  Want to open LevelSelectPanel , selectLevel is InvalidValue :{level}   LevelSelectPanel.Open()");
            return;
        }
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        PlayerRuntimeData.sIsSelectLevelUIOpened = true;
        Object.Shown = true;
        LevelSelectFillinfo?.Init(false, this);
        LevelSelectFillinfo?.PlayGirlEnterAnim(0, null);
        After(0.5, nameof(CheckInitFriend));
        PlayOpenAnimation();
    }

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        LevelSelectFillinfo?.ResponsePanelOpenAnimFinish();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
        PlayerRuntimeData.sIsSelectLevelUIOpened = false;
        lightObjs.Clear();
        Global.IsWantGetTicket = false;
    }

    public override void PlayReviveAnimation()
    {
        if (LevelSelectFillinfo?.CheckVezCanShow() == true)
            LevelSelectFillinfo.PlayGirlExitAnim(HeroineLeaves, base.PlayReviveAnimation);
        else
            base.PlayReviveAnimation();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        LevelSelectFillinfo?.ClearPropItems();
    }

    public void OnClickExit()
    {
        if (Touches.All.Count >= 2)
            return;
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        UIManager.ClosePanel(Object.Name);
    }

    // The board beside the level belongs to the social features.
    [Pending] public void CheckInitFriend() { }
    [Pending] public void CheckInviteState(bool state) { }
    [Pending] public void onLinkFacebook() { }
    [Pending] public void onInviteBtn() { }
}
