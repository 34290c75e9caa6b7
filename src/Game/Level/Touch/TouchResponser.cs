namespace Tobrellan.Game.DmTouch;

/// <summary>Tells the level of taps on its object.</summary>
public partial class TouchResponser : Component
{
    public class DmTouchEvent : Signal<DmTouchData>;
}
