namespace Tobrellan.Game;

/// <summary>The loading scene: it only opens its panel.</summary>
public class AsyncLoadScene : Component
{
    public override void OnFirstFrame()
    {
        Global.Instance.IsReplaceDialogOpne = false;
        UIManager.OpenPanel("AsyncLoadPanel", null, null, false, true);
    }
}
