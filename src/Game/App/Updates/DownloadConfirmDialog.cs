/*
 * Asks whether a download may go on and keeps the answer in SelectState. Open fills in the size
 * from the parameters and connects the buttons; the confirm button leads to onConfirm, while the
 * close button and the dialog's own button lead to onClose. Both store the answer and then go
 * through Close.
 */
namespace Tobrellan.Game;

/// <summary>Asks before content comes over mobile data.</summary>
public class DownloadConfirmDialog : WinBase
{
    SceneObject? mDialog;
    SceneObject? mTitle;
    Label? mFileSize;
    Button? EnterBtn;
    Button? CloseBtnnew;

    /// <summary>The player's answer.</summary>
    public NoWifiSelectState SelectState;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        mDialog = Child("BG");
        mTitle = Child("BG/TitleImg");
        mFileSize = Child("BG/FileSizeTxt")?.Get<Label>();
        EnterBtn = Child("BG/EnterBtn")?.Get<Button>();
        CloseBtnnew = Child("BG/CloseBtn")?.Get<Button>();
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.WarnningDialog, "UseWifi", true, true);
        Object.ToFront();
        Listen(EnterBtn, onConfirm);
        Listen(CloseBtnnew, onClose);
        Listen(Get<Button>(), onClose);
        if (mTitle.Live() is { } title)
            title.Shown = true;
        // An amount of "12MB" is shown as "(12MB)"; a missing or empty one leaves the line blank.
        if (mFileSize.Live() is { } size)
            size.Text = mParam?.GetParam("filesize") is string { Length: > 0 } amount ? $"({amount})" : "";
        if (mDialog.Live() is { } box)
            box.LocalPosition = Vector3.Zero;
        PlayDialogOpenAnimation();
        if (CloseBtnnew.Live() is { } close)
            CommonDefine.Common.AddComponent<CloseBtnHandle>(close.Object);
    }

    /// <summary>
    /// Open runs for each showing, so old handlers are cleared first. Without that, a dialog opened
    /// twice would run the answer twice on one click.
    /// </summary>
    static void Listen(Button? button, Action click)
    {
        if (button.Live() is not { } known)
            return;
        known.Click.Clear();
        known.Click.Add(click);
    }

    public void onConfirm()
    {
        if (mParam is { } param)
        {
            (param.GetParam("callback") as Action)?.Invoke();
            // Only a parameter of exactly true keeps the progress bar away; a missing one shows
            // it. The null makes ForceDownloadDialog keep the downloader it already has.
            if (param.GetParam("DontShowForceDownload") is not true)
                UIManager.GetPanelByName<ForceDownloadDialog>("ForceDownloadDialog")?.ShowPanel(null, false);
        }
        SelectState = NoWifiSelectState.DownLoad;
        Close();
    }

    public void onClose()
    {
        // In the startup scene the game is still waiting to begin, so a refusal has to let it go
        // on without the content.
        if (Scenes.Active.Name.StartsWith(CommonDefine.Common.GameStartupScene, StringComparison.Ordinal))
        {
            PlayerStatus.ChangeGameStatus(PlayerStatus.EPlayerGameStatus.EPGS_Idle);
            Global.Instance.GameInitSuccessHandle(true);
        }
        SelectState = NoWifiSelectState.Cancel;
        Close();
    }

    public override void Close()
    {
        TouchEventsManager.CheckEventsAfterTutorialEnd();
        // Both answers pass here, so automatic downloading is turned off after a yes as well.
        AssetUpdateHelper.CanAutoDownloadAsset = false;
        base.Close();
        PlayDialogReviveAnimation();
    }
}
