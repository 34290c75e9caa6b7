namespace Tobrellan.Game;

public partial class BtnAniToOtherTarns : Component
{
}
