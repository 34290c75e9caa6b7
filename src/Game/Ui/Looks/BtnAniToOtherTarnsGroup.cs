namespace Tobrellan.Game;

public partial class BtnAniToOtherTarnsGroup : Component
{
}
