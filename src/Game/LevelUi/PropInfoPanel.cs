/*
 * Remembers one prop's id and lock state, which SetPropID overwrites together.
 */
namespace Tobrellan.Game;

[Pending]
public partial class PropInfoPanel : WinBase
{
    public int PropID;
    public bool PropIsLock;

    public void SetPropID(int PropID, bool IsLock)
    {
        this.PropID = PropID;
        PropIsLock = IsLock;
    }
}
