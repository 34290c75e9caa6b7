namespace Tobrellan.Game;

/// <summary>Asks to update from the store.</summary>
public class UpdateNewVersionPanel : WinBase
{
    bool isForceUpdate;

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Object.LocalScale = Vector3.One;
        Child("BG/UpdateBtn")?.Get<Button>()?.Click.Add(UpdateBtnOnClick);
        Child("BG/CloseBtn")?.Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        IsNeedClickBG = false;
        base.Open();
        isForceUpdate = mParam?.GetParam("force") is true;
        if (Child("BG/CloseBtn") is { } close)
            close.Shown = !isForceUpdate;
        PlayOpenAnimation();
    }

    public void UpdateBtnOnClick() => Platform.OpenUrl(CommonDefine.Common.StoreUrl);

    public override void OnBackKey()
    {
        if (!isForceUpdate)
            base.OnBackKey();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }
}
