namespace Tobrellan.Game;

public partial class TextStreamer : Component
{
}
