/*
 * Init has an empty body, so calling it changes nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class VirtualKeyCheck : Component
{
    public void Init(SceneObject? background, InputField nameField) { }
}
