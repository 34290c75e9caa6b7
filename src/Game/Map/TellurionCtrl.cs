/*
 * Holds a reference to one button, which may be null.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TellurionCtrl : Component
{
    public Button? tellurionBtn;
}
