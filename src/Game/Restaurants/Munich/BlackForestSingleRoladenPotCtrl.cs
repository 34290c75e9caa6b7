namespace Tobrellan.Game;

[Pending]
public partial class BlackForestSingleRoladenPotCtrl : Component
{
    public bool isHaveCuke;
}
