using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Points at what went wrong; then the continue offer comes.</summary>
[Pending]
public partial class GameFailReasonPanel : WinBase
{
    public SceneObject? HubTarget;
    public SceneObject? TimeLimitTarget;
    public Action? CloseCb;

    public SceneObject? IngredientTarget;   // burnt last
    public SceneObject? CustomerTarget;   // walked off last
    public Vector3 AbandonPos;   // where food was thrown away last

    public void SetCheckResult(ECheckResult result, Action completeCb) => After(0.5, () =>
    {
        UIManager.ClosePanel(PanelName);
        completeCb();
    });
    public void PlayGirlNormalAnim() { }
}
