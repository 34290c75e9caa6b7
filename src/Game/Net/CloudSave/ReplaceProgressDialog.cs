/*
 * Carries out the player's choice between the two saves. Choose notes the side and pops the
 * warning; Answer takes the warning away and, on a yes, runs SyncronizeSaveFile, which copies the
 * cloud's save over the local one or uploads the local one. Success pops the notice, whose button
 * closes the dialog and goes on in the game. A failed upload closes it with the question still
 * pending. mIsUseServerData carries the choice through these steps.
 */
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>The save on this device and the one in the cloud side by side. The player must keep one, and is asked twice.</summary>
public class ReplaceProgressDialog : WinBase
{
    public const int contServerID = 300050;
    public const int contLocalID = 300049;

    const string Busy = "BusynessDialog";

    // From the template
    public SaveColumn Cloud = null!, Device = null!;
    public SceneObject mInnerBg = null!, mWarnning = null!, mNotice = null!;
    public Label mWarningTitleTxt = null!;
    public Button ServerBtn = null!, LocalBtn = null!, ConfirmBtn = null!, NoBtn = null!, NoticeBtn = null!;

    public bool mIsUseServerData;
    public bool isInStart = true;

    // Each runs once, when the dialog has closed.
    public Action? TuroialAct, MainSceneStartAct;

    /// <summary>
    /// Set when the saving starts and cleared only by the next Open, so that no column can be
    /// chosen in between.
    /// </summary>
    bool isSynchronizing;

    public void SetTutorialAct(Action action) => TuroialAct = action;
    public void SetMainSceneStartAct(Action action) => MainSceneStartAct = action;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        ServerBtn.Click.Add(() => Choose(useCloud: true));
        LocalBtn.Click.Add(() => Choose(useCloud: false));
        NoBtn.Click.Add(() => Answer(isSure: false));
        ConfirmBtn.Click.Add(() => Answer(isSure: true));
        NoticeBtn.Click.Add(GoOn);
    }

    public override void Open()
    {
        IsNeedClickBG = false;
        // While it is open nobody can switch taps on or off, so they must be on by then.
        TouchEventsManager.SetEventsEnable(TouchEventsType.WarnningDialog, Name, true, true);
        TouchEventsManager.SetTouchEnable(true, false);
        Global.Instance.IsReplaceDialogOpne = true;
        base.Open();
        Object.ToFront();
        mIsUseServerData = isSynchronizing = mWarnning.Shown = mNotice.Shown = false;
        // GoOn needs this later: from the start-up scene it must lead on to the main scene itself.
        isInStart = Scenes.Active.Name.Contains("StartUp");
        Cloud.Show(PlayerRuntimeData.ServerData, PlayerRuntimeData.GetPassedMaxLevelFromServerData);
        Device.Show(PlayerRuntimeData.SaveDataRef, PlayerRuntimeData.PlayerPassedMaxLevel);
        PlayOpenAnimation();
    }

    public override void Close()
    {
        Global.Instance.IsReplaceDialogOpne = false;
        base.Close();
        PlayReviveAnimation();
    }

    /// <summary>
    /// Does nothing, so the back key is no way round the choice.
    /// </summary>
    public override void OnBackKey() { }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // The fields are emptied before the calls, so an action that opens this dialog again can
        // set new ones without losing them or running the old ones twice.
        var (tutorial, start) = (TuroialAct, MainSceneStartAct);
        TuroialAct = MainSceneStartAct = null;
        tutorial?.Invoke();
        start?.Invoke();
    }

    void Choose(bool useCloud)
    {
        // A tap during a warning, a notice, the saving or an animation is ignored; otherwise
        // mIsUseServerData could change under a step that relies on it.
        if (mWarnning.Shown || mNotice.Shown || isSynchronizing || IsAnimationing)
            return;
        VoiceManager.PlayTouch(true);
        mIsUseServerData = useCloud;
        mWarningTitleTxt.Text = LanguageManager.Instance.GetText(useCloud ? contServerID : contLocalID);
        Pop(mWarnning);
    }

    void Answer(bool isSure)
    {
        VoiceManager.PlayTouch(true);
        mWarnning.Shown = false;
        if (isSure)
            UserLogin.Instance.Run(SyncronizeSaveFile());   // another dialog hides this one, and would end its routines
    }

    public IEnumerator<Wait> SyncronizeSaveFile()
    {
        isSynchronizing = true;
        // Taking the cloud's save needs no network here, so it ends without the busy panel.
        if (mIsUseServerData)
        {
            PlayerRuntimeData.ReplaceServerDataToLocal(false);
            PlayerRuntimeData.SetSaveTimeStamp();
            BootStrap.NamePlayer();
            OpenNoticePanel();
            yield break;
        }

        ChangeGameStatus(EPlayerGameStatus.EPGS_Busyness);
        UIManager.OpenPanel(Busy);
        // The record is stamped before it is sent, and the same stamp is remembered as this
        // device's own. SaveFileSynchronizer.hasDifference then finds both sides equal after a
        // successful upload.
        PlayerRuntimeData.SetSaveTimeStamp();
        PlayerRuntimeData.SetLocalSaveTimeStamp(PlayerRuntimeData.GetSaveTimeStamp());
        var uploader = new PlayFabFileUploader(SaveFileSynchronizer.SaveFileName);
        yield return UserLogin.Through(uploader.Upload());
        if (uploader.Error == "")
            OpenNoticePanel();
        else
            yield return UserLogin.Through(ShowNetworkErrorMessage());
    }

    public void OpenNoticePanel()
    {
        EndWaiting();
        Pop(mNotice);
    }

    /// <summary>The choice is still open: the next map offers it again.</summary>
    public IEnumerator<Wait> ShowNetworkErrorMessage()
    {
        EndWaiting();
        Global.Instance.SetNeedReplaceSaveData(true);
        yield return UserLogin.Through(ShowModalPanel("NetOffLineDialog"));
        // The routine runs on UserLogin and can outlive this dialog, hence the check before
        // closing.
        this.Live()?.Close();
    }

    public IEnumerator<Wait> ShowModalPanel(string panel)
    {
        UIManager.OpenPanel(panel)?.Object.ToFront();
        yield return Wait.Until(() => !UIManager.CheckPanelOpeningByName(panel));
    }

    /// <summary>
    /// Runs before the notice or the error is shown, so that neither comes up under the busy
    /// status.
    /// </summary>
    static void EndWaiting()
    {
        ChangeGameStatus(EPlayerGameStatus.EPGS_Idle);
        UIManager.ClosePanel(Busy);
    }

    void GoOn()
    {
        VoiceManager.PlayTouch(true);
        mNotice.Shown = false;
        Close();
        // The pending question is dropped only here, once the player has confirmed the notice. The
        // cloud's save then needs a change of scene; the device's own save needs one only at
        // start-up.
        Global.Instance.SetNeedReplaceSaveData(false);
        if (mIsUseServerData)
            Global.Instance.UseServeDataJumpScene();
        else if (isInStart)
            Global.JumpGameMainScene();
    }

    /// <summary>
    /// Starts at 0.7 of full size and grows with an ease that overshoots a little before it
    /// settles.
    /// </summary>
    static void Pop(SceneObject section)
    {
        section.Shown = true;
        section.LocalScale = new(0.7f);
        section.ScaleTo(1, 0.25).Ease(Ease.OutBack);
    }
}
