using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// What a tap on each place tells. The scene's responders are written from it, and the kitchen finds the place by it.
public sealed partial class KitchenFile
{
    public bool TakesTaps(PlaceRow row) =>
        row.tap != "" || (!IsOld && (row.Kind != PlaceKind.prop || row.@do != "" || row.gives != 0 || row.helps != ""));

    /// <summary>Burnt food asks for double taps by itself, as long as it lies there.</summary>
    public static bool TakesDoubleTaps(PlaceRow row) => row.@throw is not ("never" or "burnt");

    public DmTouchData TapOf(Spot spot)
    {
        var (row, index) = spot;
        var food = row.Kind == PlaceKind.slot ? row.FoodOf(index) : 0;
        if (IsOld)
            return OldTap(row.tap) is { } old ? new() { TOType = old.Type, Param = food != 0 ? food : old.First + index } : new() { Param = food != 0 ? food : index + 1 };

        var to = food != 0 ? TargetOf(food) : TargetOf(row);
        var (source, first) = SourceOf(row);
        return new()
        {
            srcType = source,
            ingredientGourp = FoodOf(food)?.line ?? row.Line,
            annexParam = food != 0 ? food : first + index,
            targetType = row.target ?? TargetType(to, FoodOf(food)?.fill ?? row.fill),
            Param = food != 0 ? food : row.device,
            targetId = to?.device ?? 0,
        };
    }

    // "ETObjMeatPan 0" counts its places from 0.
    static (ETouchObjectType Type, int First)? OldTap(string tap) => Words(tap) switch
    {
        [var name] when Enum.TryParse<ETouchObjectType>(name, out var type) => (type, 1),
        [var name, var number] when Enum.TryParse<ETouchObjectType>(name, out var type) && int.TryParse(number, out var first) => (type, first),
        _ => null,
    };

    static ETouchItemType TargetType(PlaceRow? to, Fill fill) =>
        to is { Kind: not (PlaceKind.plate or PlaceKind.cup) } ? ETouchItemType.ETIT_DeviceContainer
        : fill == Fill.All ? ETouchItemType.ETIT_AllContainer
        : ETouchItemType.ETIT_Container;

    // "1.pans 100" answers as place 100 of the pans of line 1. A device tells the food that it gives.
    static (ETouchItemType Source, int First) SourceOf(PlaceRow row)
    {
        if (Words(row.tap) is [var list, var number] && ListNamed(list) is { } named && int.TryParse(number, out var first))
            return (named, first);
        return row.Kind switch
        {
            PlaceKind.slot => (ETouchItemType.ETIT_Slot, 1),
            PlaceKind.prop => (ETouchItemType.ETIT_Device, row.gives != 0 ? row.gives : 1),
            PlaceKind.pan or PlaceKind.stock => (ETouchItemType.ETIT_DeviceContainer, 1),
            _ => (ETouchItemType.ETIT_Container, 1),
        };
    }

    static ETouchItemType? ListNamed(string name) => name[(name.IndexOf('.') + 1)..] switch
    {
        "pans" => ETouchItemType.ETIT_DeviceContainer,
        "plates" or "cups" => ETouchItemType.ETIT_Container,
        "slots" => ETouchItemType.ETIT_Slot,
        "devices" => ETouchItemType.ETIT_Device,
        _ => null,
    };

    /// <summary>Whether a tap names a place.</summary>
    public bool Names(in DmTouchData tap, Spot spot)
    {
        var own = TapOf(spot);
        if (IsOld)
            return own.TOType == tap.TOType && own.Param == tap.Param;
        if (own.srcType != tap.srcType || own.annexParam != tap.annexParam)
            return false;
        if (spot.Row.Kind == PlaceKind.slot)
            return true;
        return own.ingredientGourp == tap.ingredientGourp
            && (spot.Row.target is null || own.targetType == tap.targetType)
            && (form != "data" || own.Param == tap.Param);
    }

    public IEnumerable<Spot> Tappable() => Rows.Where(TakesTaps).SelectMany(row => row.Points.Select((_, index) => new Spot(row, index)));

    /// <summary>The place that a tap names; none when the kitchen has no such place.</summary>
    public Spot SpotOf(DmTouchData tap)
    {
        // A row that asks for a target goes before one with the same numbers that does not.
        var found = Spot.None;
        foreach (var spot in Tappable())
            if ((found.IsNone || spot.Row.target is not null) && Names(tap, spot))
                found = spot;
        return found;
    }
}
