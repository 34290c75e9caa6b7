/*
 * Starts the shared manager with a table of three ids, numbered 4 to 6.
 */
namespace Tobrellan.Game.VezGreenHouse;

[Pending]
public partial class GreenHouseManager : Singleton<GreenHouseManager>
{
    public Dictionary<int, int> FlowerList = new() { [103001] = 4, [103002] = 5, [103003] = 6 };
}
