namespace Tobrellan.Game;

public partial class ClientCountryDetector
{
}
