namespace Tobrellan.Game;

public partial class Customer : Component
{
}
