/*
 * Shows the name of a reached city, or a locked text, and enters the city on a tap. FillInfo must
 * set CityID before Open, which builds the text from it. Closing plays an animation, and the globe
 * gets its controls back when that has ended.
 */
namespace Tobrellan.Game;

/// <summary>Asks on the globe whether to enter a city.</summary>
public class CityInfoPanel : WinBase
{
    const int EnterText = 208103, LockedText = 208104;

    public int CityID;
    Label? infoTxt;

    /// <summary>
    /// Cities open in the order of their ids, up to the highest one that can be selected.
    /// </summary>
    bool IsReached => CityID <= PlayerRuntimeData.CanSelectWorld();

    public void FillInfo(int ID) => CityID = ID;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Medium);
        infoTxt = Child("BG/InfoTxt")?.Get<Label>();
        Child("BG/EnterBtn")?.Get<Button>()?.Click.Add(Enter);
        CloseBtn = Child("BG/CancleBtn")?.Get<Button>();
        CloseBtn?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        infoTxt?.Text = IsReached && CityID > 0 ? Words.Of(EnterText, LanguageManager.Instance.GetCityName(CityID)) : Words.Of(LockedText);
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        // Done after the closing animation rather than in Close, so the globe does not move under
        // a panel that is still fading.
        if (WorldCameraManager.Instance.Live() is { } globe)
            globe.IsCanZoom = globe.IsCtrl = true;
    }

    void Enter()
    {
        // A tap for a locked city does nothing, and the panel stays open.
        if (!IsReached)
            return;
        if (CityID > 0)
        {
            Global.JumpSceneAsync(CommonDefine.Common.GetCitySceneName(CityID), true);
            PlayerRuntimeData.PlayerSelectedWorld = CityID;
        }
        Global.IsFirstEnterMap = true;
        PlayerRuntimeData.PlayerSelectedLevel = 1;
        Close();
    }
}
