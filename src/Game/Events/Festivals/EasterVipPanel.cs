/*
 * Adds one public callback to WinBase, null until it is assigned.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EasterVipPanel : WinBase
{
    public Action? closeAction_Beginner;
}
