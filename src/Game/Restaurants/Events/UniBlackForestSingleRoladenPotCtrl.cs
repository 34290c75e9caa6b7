/*
 * Holds a single public flag as component state, without logic.
 */
namespace Tobrellan.Game;

[Pending]
public partial class UniBlackForestSingleRoladenPotCtrl : Component
{
    public bool isHaveCuke;
}
