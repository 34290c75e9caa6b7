using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>For a button that leads back to the first city.</summary>
public class GobackLevelSelect : Component
{
    public void GobakcLevelSelectScene() => Global.JumpSceneAsync(Common.GetCitySceneName(1), true);
}
