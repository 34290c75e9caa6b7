namespace Tobrellan.Game;

[Copied]
public class AddSpriteNode
{
    public int UnLockLv;
    public SceneObject? AddNode;
}
