namespace Tobrellan.Game;

/// <summary>Fetches a small file to see whether the content server can be reached.</summary>
public class InternetCheckDialog : WinBase
{
    const string Key = "InternetCheckDialog";

    public SceneObject? ReconnectWindow;
    public Button? ReconnectBtn;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.LocalPosition = Vector3.Zero;
        ReconnectBtn?.Click.Add(() =>
        {
            ShowReconnectWindow(false);
            Go(CheckInternet());
        });
    }

    public override void Open()
    {
        ShowReconnectWindow(false);
        base.Open();
        Object.LocalScale = Vector3.One;
        Object.ToFront();
        Object.Shown = true;
        Go(CheckInternet());
    }

    /// <summary>Taps are locked while the check runs.</summary>
    public void ShowReconnectWindow(bool state)
    {
        if (ReconnectWindow.Live() is { } window)
            window.Shown = state;
        TouchEventsManager.SetEventsEnable(TouchEventsType.CheckInternet, Key, state, false);
    }

    public async Task CheckInternet()
    {
        if (await ContentPackage.RequestVersion() is null)
        {
            ShowReconnectWindow(true);
            return;
        }
        Close();
        Object.Destroy();
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
        TouchEventsManager.SetEventsEnable(TouchEventsType.CheckInternet, Key, true, false);
        MultiPanelCtrl.Instance.SetHUDInfoBtnsStatus(true);
    }
}
