namespace Tobrellan.Game;

public partial class BtnTxtAddShadowOutline : Component
{
}
