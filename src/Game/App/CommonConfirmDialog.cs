namespace Tobrellan.Game;

public partial class CommonConfirmDialog : Component
{
}
