namespace Tobrellan.Game;

/// <summary>A place of a row, from 0.</summary>
public readonly record struct Spot(PlaceRow Row, int Index)
{
    public static readonly Spot None = new(null!, -1);

    public bool IsNone => Row is null;
}
