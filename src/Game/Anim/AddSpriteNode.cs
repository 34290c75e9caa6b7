/*
 * Plain data: a number and a scene object that may be null.
 */
namespace Tobrellan.Game;

public class AddSpriteNode
{
    public int UnLockLv;
    public SceneObject? AddNode;
}
