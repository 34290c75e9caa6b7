/*
 * Answers GetTargetTransform with a new, empty list at each call.
 */
namespace Tobrellan.Game;

public partial class PlayerInfoPanel
{
    public List<SceneObject> GetTargetTransform() => [];
}
