/*
 * Adds a public callback field, which may be null, to WinBase.
 */
namespace Tobrellan.Game;

[Pending]
public partial class EnergyBuyPanel : WinBase
{
    public Action? mcloseAction;
}
