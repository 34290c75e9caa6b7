/*
 * Saves the player's progress when the game is paused or closed, and freshens clocks, tasks and
 * open panels when it returns. OnAppPause chooses between PauseGame, which saves at once, and the
 * Resume coroutine, which runs only after a successful start. The two upload methods share the
 * CanUpload test and make a new synchronizer for each upload.
 */
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// What happens to the save when the game is minimised, seen again or closed.
public partial class Global
{
    const double ResumeSeconds = 0.5;

    public override void OnAppPause(bool paused)
    {
        if (paused)
            PauseGame();
        else if (GameInitialized)
            Run(Resume(), nameof(Resume));
    }

    void PauseGame()
    {
        if (!PlayerRuntimeData.ForbidSaveData && PlayerRuntimeData.PlayerNeedSave)
        {
            // The exit time is set before Save, so that the save written here carries it.
            PlayerRuntimeData.PlayerLastExitTime(DateText.Write(GetLocalTime()));
            PlayerRuntimeData.Save();
        }
        if (IsInKitchen)
            PauseUnattendedLevel();
        else if (GameInitialized)
            UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel")?.AutoCloseFlexible();
    }

    static bool IsInKitchen => Scenes.Active.Name.StartsWith(CommonDefine.Common.GameScenePreName, StringComparison.Ordinal);

    static void PauseUnattendedLevel()
    {
        if (!BeginnerGuideManager.IsTutorialOpening)
            PauseLevel();
    }

    IEnumerator<Wait> Resume()
    {
        // GameInitialized and the panels are looked at after this wait, so they show the state of
        // that moment.
        yield return Wait.Seconds(ResumeSeconds);
        PlayerRuntimeData.InitLiveTime();
        if (GameInitialized && !UIManager.CheckPanelOpeningByName("DailyTaskDialog"))
            DailyTaskManager.Instance.Update();
        if (UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew") is { IsOpened: true } events)
            events.RefreshInfo();
        if (UIManager.GetExistencePanelByName<MenuPanel>("MenuPanel") is { IsOpened: true } menu)
            menu.DailyTaskBtnInit();
    }

    public override void OnAppFocus(bool focused)
    {
        // Only the loss of focus pauses a level; the calls below run on gain and loss alike.
        if (!focused && IsInKitchen)
            PauseUnattendedLevel();
        ChangeHubAddTimeBtnStatus(true);
        FBPFmanager.CheckCompensationGiftList();
        PropManager.SuperHeartCtl(true, 0, 0);
    }

    public override void OnQuit()
    {
        PropManager.SuperHeartCtl(true, 0, 0);
        // Comes before Save, so that the returned tickets are in the file.
        GiveBackUnspentTickets();
        PlayerRuntimeData.Save();
        PlayerStatistics.Instance.Save();
        DDNAGiftFile.Instance.Save();
    }

    /// <summary>The player leaves a task of the yacht that is paid but not done.</summary>
    public static void GiveBackUnspentTickets()
    {
        if (CommonDefine.Common.TicketCount != 0)
            PlayerRuntimeData.PlayerTickets(CommonDefine.Common.TicketCount, true);
        // With a count of 3 the first call gives back 3; the zero makes a second call give
        // nothing.
        CommonDefine.Common.TicketCount = 0;
    }

    // The copy in the cloud

    bool CanUpload => CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn;

    public void TryUploadSave()
    {
        if (CanUpload)
            Run(new SaveFileSynchronizer().Synchronize());
    }

    public IEnumerator<Wait> TryUploadSaveCoro()
    {
        if (CanUpload)
            yield return Wait.For(Run(new SaveFileSynchronizer().Synchronize()));
    }
}
