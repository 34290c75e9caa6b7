/*
 * Reports a count of zero and no ownership for any id.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PropManager
{
    public static int GetPropCount(int PropID) => 0;
    public static bool HaveProp(int PropID) => false;
}
