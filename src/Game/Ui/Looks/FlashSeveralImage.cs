namespace Tobrellan.Game;

public partial class FlashSeveralImage : Component
{
}
