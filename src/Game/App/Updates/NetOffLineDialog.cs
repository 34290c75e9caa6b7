namespace Tobrellan.Game;

/// <summary>There is no network.</summary>
public class NetOffLineDialog : WinBase
{
    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Get<Button>()?.Click.Add(Close);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(OnAnswer);
        Child("BG/SureBtn")?.Get<Button>()?.Click.Add(OnAnswer);
    }

    public override void Open()
    {
        if (BeginnerGuideManager.IsTutorialOpening)
        {
            Object.Shown = false;
            MultiPanelCtrl.Instance.SetHUDInfoBtnsStatus(true);     // no closing will switch them on again
            return;
        }
        base.Open();
        Object.ToFront();
        PlayOpenAnimation();
        TouchEventsManager.SetEventsEnable(TouchEventsType.WarnningDialog, "NetOffLine", true, true);
    }

    // Taps are on while it opens, and it cannot close before it has.
    void OnAnswer()
    {
        if (!IsAnimationing)
            Close();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
        TouchEventsManager.CheckEventsAfterTutorialEnd();
    }
}
