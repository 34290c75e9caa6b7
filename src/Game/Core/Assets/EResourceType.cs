/*
 * Chooses file ending and loaded type in ABPackageManager.GetObjectFromPackage.
 */
namespace Tobrellan.Game;

public enum EResourceType
{
    ERT_Prefab = 0,
    ERT_Texture = 1,
    ERT_Sprite = 2,
}
