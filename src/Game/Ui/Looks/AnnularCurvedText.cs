namespace Tobrellan.Game;

public partial class AnnularCurvedText : Component
{
}
