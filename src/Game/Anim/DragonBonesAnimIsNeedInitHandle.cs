/*
 * Adds a start flag to its base and changes no behaviour.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DragonBonesAnimIsNeedInitHandle : DragonBonesAnimHandle
{
    public bool isStartInit;
}
