namespace Tobrellan.Game;

public partial class MapCanvasUISlideCtrl : Component
{
}
