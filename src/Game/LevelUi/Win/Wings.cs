namespace Tobrellan.Game;

/// <summary>Where the heroine waits before she walks into a panel.</summary>
public static class Wings
{
    public static Vector3 LeftOf(Vector3 place) => place with { X = place.X - Screen.Width };
}
