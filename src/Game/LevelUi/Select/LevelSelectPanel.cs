/*
 * Opens the card of PlayerSelectedLevel with the leader board beside it and takes both away again.
 * Open checks the level first, then fills the card, starts the heroine's entry and schedules the
 * board. Close resets the shared flags, cancels a waiting board and starts the leaving animation,
 * whose end clears the boosters.
 */
namespace Tobrellan.Game;

/// <summary>Before a level: what it asks for, the boosters to take along, and the way in.</summary>
public partial class LevelSelectPanel : WinBase
{
    const float HeroineLeaves = 0.2f;

    // From the template
    public LevelSelectFillInfo LevelSelectFillinfo = null!;
    public float BesideHeroineX, AloneX;   // where the body stands

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Medium"));
        CloseBtn = LevelSelectFillinfo.GetCloseBtn();
        CloseBtn?.Click.Add(OnClickExit);
        LinkFacebook.Get<Button>()!.Click.Add(onLinkFacebook);
        InviteBtn.Click.Add(onInviteBtn);
    }

    public override void Open()
    {
        var level = PlayerRuntimeData.PlayerSelectedLevel;
        Log.Info($"Open LevelSelectPanel {level}");
        // This comes before base.Open, so an invalid level is only logged and neither the panel
        // nor sIsSelectLevelUIOpened changes.
        if (!PlayerRuntimeData.IsVaildLevel(level))
        {
            DataAnalysis.RecordLogMessage($"Error!:  Want to open LevelSelectPanel , selectLevel is InvalidValue :{level}   LevelSelectPanel.Open()");
            return;
        }
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        PlayerRuntimeData.sIsSelectLevelUIOpened = true;
        Object.Shown = true;
        LevelSelectFillinfo.Init(false, this);
        LevelSelectFillinfo.PlayGirlEnterAnim(0, null);
        PrepareBoard();
        PlayOpenAnimation();
    }

    /// <summary>Without Vez at the left, the level and the board move to the middle.</summary>
    public void Centre() => mBaseBg!.LocalPosition = mBaseBg.LocalPosition with { X = LevelSelectFillinfo.CheckVezCanShow() ? BesideHeroineX : AloneX };

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        LevelSelectFillinfo.ResponsePanelOpenAnimFinish();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        LevelSelectFillinfo.CloseLimitItem();
        PlayReviveAnimation();
        PlayerRuntimeData.sIsSelectLevelUIOpened = false;
        // Closed within the first half second, the panel would otherwise still fill its board
        // while leaving.
        Cancel(nameof(CheckInitFriend));
        Global.IsWantGetTicket = false;
    }

    public override void PlayReviveAnimation()
    {
        // With Vez on show the panel's own animation is passed to her exit as a callback; without
        // her it starts directly.
        if (LevelSelectFillinfo.CheckVezCanShow())
            LevelSelectFillinfo.PlayGirlExitAnim(HeroineLeaves, base.PlayReviveAnimation);
        else
            base.PlayReviveAnimation();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        LevelSelectFillinfo.ClearPropItems();
    }

    public void OnClickExit()
    {
        // With two or more fingers down the tap is ignored.
        if (Touches.All.Count >= 2)
            return;
        // The debug activity ends only on this way out; Close by itself leaves it set.
        PlayerRuntimeData.DebugActivityType = 0;
        PlayerRuntimeData.DebugActivityEnable = false;
        Close();
    }
}
