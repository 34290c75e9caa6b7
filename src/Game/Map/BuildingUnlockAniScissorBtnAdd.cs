/*
 * Holds a scissors button in a nullable field, without any logic.
 */
namespace Tobrellan.Game;

[Pending]
public partial class BuildingUnlockAniScissorBtnAdd : Component
{
    public Button? ScissorBtn;
}
