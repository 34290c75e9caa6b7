namespace Tobrellan.Game;

public partial class DownLoader
{
}
