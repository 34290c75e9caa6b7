namespace Tobrellan.Game;

/// <summary>A place that holds food: a pan, a plate, a cup. It keeps the time until the food is done and until it burns.</summary>
public partial class DmProductContainer : Component
{
    public delegate void NormalCallBack();
}
