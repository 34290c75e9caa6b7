/*
 * Holds a shared instance and a tutorial camera call without effect.
 */
namespace Tobrellan.Game;

[Pending]
public partial class GeneralMapSceneManagerBase : Component
{
    public static GeneralMapSceneManagerBase? instance;

    public void TutorialEnterMoveCamera() { }
}
