/*
 * Holds one public flag on a component and adds no behaviour.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UniGoldenSnowSingleRoladenPotCtrl : Component
{
    public bool isHaveCuke;
}
