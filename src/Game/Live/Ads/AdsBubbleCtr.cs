/*
 * Stores the position that InitData hands over; the other methods here have empty bodies, and
 * GetAdsBubbleObj gives null, which its callers must allow for.
 */
namespace Tobrellan.Game;

[Pending]
public partial class AdsBubbleCtr : Component
{
    public Dictionary<int, AdsBubble> AdsBubbleDic = [];
    public SceneObject bubbleItem = null!;
    public Vector3 initPos;
    public const int UnlockLevel = 4;

    public void Init(Vector3 position) { }
    public void InitUI() { }
    public void InitData(Vector3 position) => initPos = position;
    public void ReFreshAdsBubble() { }
    public void CreateAdsBubble(int index, bool createFirst) { }
    public SceneObject? GetAdsBubbleObj() => null;
}
