namespace Tobrellan.Game;

public partial class BtnAni : Component
{
}
