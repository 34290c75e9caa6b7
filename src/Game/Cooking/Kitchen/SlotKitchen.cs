using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Most restaurants: a tap tells the line, what of it was tapped, and the place within.</summary>
public abstract class SlotKitchen : Kitchen
{
    public List<ContainerInfo> ContainerList = [];
    public List<DmIngredient> IngredientSlots = [];
    public List<SceneObject> DeviceList = [];

    /// <summary>One line: its plates, and its pans.</summary>
    public struct ContainerInfo
    {
        public List<SceneObject> containerList;
        public List<SceneObject> deviceList;
    }

    public override void Initialize()
    {
        base.Initialize();
        foreach (var line in File.Rows.Select(row => row.Line).Distinct().Order())
        {
            ContainerList.Add(new()
            {
                containerList = [.. File.Rows.Where(row => row.Line == line && row.Kind is PlaceKind.plate or PlaceKind.cup).SelectMany(Places)],
                deviceList = [.. File.Rows.Where(row => row.Line == line && row.Kind == PlaceKind.pan).SelectMany(Places)],
            });
        }
    }

    protected override Spot Find(in DmTouchData tap)
    {
        foreach (var row in File.Rows)
        {
            var (kind, line, first) = KeyOf(row);
            if (kind != tap.srcType || line != tap.ingredientGourp || (row.target is { } target && target != tap.targetType))
                continue;
            if (row.Kind == PlaceKind.slot)
            {
                for (var index = 0; index < Places(row).Length; index++)
                    if (row.FoodOf(index) == tap.annexParam)
                        return new(row, index);
                continue;
            }
            var place = tap.annexParam - first;
            if (place >= 0 && place < Places(row).Length)
                return new(row, place);
        }
        return Spot.None;
    }

    /// <summary>What taps on a row tell: the kind of thing, the line, and the number of its first place.</summary>
    public static (ETouchItemType Kind, int Line, int First) KeyOf(PlaceRow row)
    {
        // "1.pans 100" answers as place 100 of line 1.
        if (row.tap.Split(' ') is [var other, var number] && int.TryParse(number, out var first) && other.Split('.') is [var line, var what])
            return (what == "pans" ? ETouchItemType.ETIT_DeviceContainer : ETouchItemType.ETIT_Container, int.Parse(line), first);
        var kind = row.Kind switch
        {
            PlaceKind.slot => ETouchItemType.ETIT_Slot,
            PlaceKind.pan or PlaceKind.prop => ETouchItemType.ETIT_DeviceContainer,
            _ => ETouchItemType.ETIT_Container,
        };
        return (kind, row.Line, 1);
    }
}
