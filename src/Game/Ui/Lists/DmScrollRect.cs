namespace Tobrellan.Game;

public partial class DmScrollRect : ScrollBox
{
}
