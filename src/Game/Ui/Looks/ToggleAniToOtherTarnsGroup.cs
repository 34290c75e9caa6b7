namespace Tobrellan.Game;

public partial class ToggleAniToOtherTarnsGroup : Component
{
}
