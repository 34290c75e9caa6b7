/*
 * Holds the fade and scale times of a bubble. By default timeShutAlphaWait and timeShutAlpha add
 * up to timeShutScale: 0.05 + 0.1 = 0.15.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UIBubbleHandle : Component
{
    public float timeOpenAlpha = 0.15f;
    public float timeOpenScale = 0.2f;
    public float timeShutAlpha = 0.1f;
    public float timeShutAlphaWait = 0.05f;
    public float timeShutScale = 0.15f;

    public void Init() { }
    public void Clear() { }
    public void Setup(string txtValue, SceneObject? parentTra) { }
}
