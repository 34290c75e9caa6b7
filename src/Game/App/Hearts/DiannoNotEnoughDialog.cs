/*
 * Offers one button that leads from the current scene to the selected city's scene.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Too few diamonds: offers the way back to the map.</summary>
public class DiannoNotEnoughDialog : TopPanel
{
    public Button EnterBtn = null!;

    protected override bool ClosesOnBackdrop => true;

    public override void Init()
    {
        base.Init();
        EnterBtn.Click.Add(ReturnMainScene);
    }

    public void ReturnMainScene()
    {
        VoiceManager.PlayTouch(true);
        // World numbers start at 1 here; with a lower number the click only plays its sound.
        if (PlayerRuntimeData.PlayerSelectedWorld >= 1)
            Global.JumpSceneAsync(Common.GetCitySceneName(PlayerRuntimeData.PlayerSelectedWorld), true);
    }
}
