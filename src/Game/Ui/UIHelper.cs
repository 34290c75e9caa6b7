namespace Tobrellan.Game;

public static partial class UIHelper
{
}
