namespace Tobrellan.Game;

public partial class BtnHighLightHandle : Component
{
}
