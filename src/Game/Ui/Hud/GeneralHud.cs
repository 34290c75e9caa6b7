namespace Tobrellan.Game;

public partial class GeneralHud : Component
{
}
