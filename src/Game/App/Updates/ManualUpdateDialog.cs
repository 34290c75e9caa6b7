namespace Tobrellan.Game;

/// <summary>This version of the game lacks an event's restaurant; the store has a newer one.</summary>
public class ManualUpdateDialog : WinBase
{
    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Child("BG/GoBtn")?.Get<Button>()?.Click.Add(OnGoButtonClick);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        PlayOpenAnimation();
    }

    public void OnGoButtonClick()
    {
        Close();
        Platform.OpenUrl(CommonDefine.Common.StoreUrl);
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
