namespace Tobrellan.Game;

public partial class CustomerManager : Component
{
}
