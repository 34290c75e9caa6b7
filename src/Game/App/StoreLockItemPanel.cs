/*
 * Adds a public whole-number level to a window class marked pending.
 */
namespace Tobrellan.Game;

[Pending]
public partial class StoreLockItemPanel : WinBase
{
    public int MinCanUseLevel;
}
