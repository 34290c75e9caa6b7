namespace Tobrellan.Game;

/// <summary>A tap on the way to a dish.</summary>
/// <param name="Row">What is tapped.</param>
/// <param name="Food">What the tap is about.</param>
/// <param name="For">The food of the dish that it helps to bring; 0 for the last tap.</param>
public readonly record struct RoadStep(RoadStep.Deed Does, PlaceRow Row, int Food, int For)
{
    /// <summary>It tells what to wait for, too.</summary>
    public enum Deed
    {
        Fetch,   // from its slot, when there is room for it
        Start,   // an empty machine
        Help,   // wood, kettle or griddle, so that another row cooks
        Turn,   // when it is half done
        Send,   // when it is done and there is room for it
        Serve,   // when the dish lies there
    }
}
