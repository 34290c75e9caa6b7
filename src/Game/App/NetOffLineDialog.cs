/*
 * Warns that the network is gone, and closes by its button or a click on the panel itself. It
 * stays out of the way of a running tutorial.
 */
namespace Tobrellan.Game;

/// <summary>There is no network.</summary>
public class NetOffLineDialog : WinBase
{
    public override void Init()
    {
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top));
        Get<Button>()?.Click.Add(Close);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        // Leaves before base.Open, so during a tutorial the dialog never counts as opened and
        // registers no touch event.
        if (BeginnerGuideManager.IsTutorialOpening)
        {
            Object.Shown = false;
            return;
        }
        base.Open();
        Object.ToFront();
        PlayDialogOpenAnimation();
        SetBasetBtnInteractable();
        TouchEventsManager.SetEventsEnable(TouchEventsType.WarnningDialog, "NetOffLine", true, true);
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        // Gives events that were held back their turn once the warning is gone.
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }
}
