/*
 * Shows itself in front of the top layer and switches touch events and HUD buttons off until it is
 * closed. Open and Close both go through Lock, so each switch is turned back by the same code.
 */
namespace Tobrellan.Game;

/// <summary>Holds back all taps while the game waits for a server. Whoever opens it closes it.</summary>
public class BusynessDialog : WinBase
{
    const string Key = "BusynessDialogNew";

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.LocalPosition = Vector3.Zero;
    }

    public override void Open()
    {
        base.Open();
        Object.LocalScale = Vector3.One;
        Object.ToFront();
        Object.Shown = true;
        Lock(true);
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
        Lock(false);
    }

    /// <summary>
    /// The events are turned off and on under the same Key.
    /// </summary>
    static void Lock(bool on)
    {
        TouchEventsManager.SetEventsEnable(TouchEventsType.OpenPanel, Key, !on, false);
        MultiPanelCtrl.Instance.isOpenBusynessDialog = on;
        MultiPanelCtrl.Instance.SetHUDInfoBtnsStatus(!on);
    }

    /// <summary>
    /// Left empty so that the back key cannot end the wait.
    /// </summary>
    public override void OnBackKey() { }
}
