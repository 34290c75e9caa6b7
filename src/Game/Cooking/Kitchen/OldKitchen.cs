using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The first restaurants: a tap tells what kind of thing was tapped, and which.</summary>
public abstract class OldKitchen : Kitchen
{
    protected override Spot Find(in DmTouchData tap)
    {
        var kind = tap.TOType.ToString();
        foreach (var row in File.Rows)
        {
            if (row.tap != kind)
                continue;
            if (row.Kind != PlaceKind.slot)
                return tap.Param >= 1 && tap.Param <= Places(row).Length ? new(row, tap.Param - 1) : row.Kind == PlaceKind.cup ? new(row, 0) : Spot.None;
            for (var index = 0; index < Places(row).Length; index++)
                if (row.FoodOf(index) == tap.Param)
                    return new(row, index);
        }
        return Spot.None;
    }
}
