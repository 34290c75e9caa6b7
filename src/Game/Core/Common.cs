/*
 * Counts worlds from 70 up as activity worlds and gives 5 as the maximum energy.
 */
namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    public static bool CheckIsActivityWorld(int world) => world > 69;

    [Pending]
    public static int GetPlayerMaxEnergy() => 5;
}
