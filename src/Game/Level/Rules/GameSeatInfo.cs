namespace Tobrellan.Game;

public struct GameSeatInfo
{
    /// <summary>Free seats of the level.</summary>
    public static int EmptySeatCount;

    public Vector3 Position;
    public bool Status;   // taken
}
