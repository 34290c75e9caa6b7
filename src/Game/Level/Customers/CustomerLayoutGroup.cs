namespace Tobrellan.Game;

public partial class CustomerLayoutGroup : Component
{
}
