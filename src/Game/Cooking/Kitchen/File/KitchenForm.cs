namespace Tobrellan.Game;

/// <summary>The habits that a generation of kitchens shares. A row that says otherwise wins.</summary>
public sealed record KitchenForm
{
    public enum Start
    {
        Never,
        IfRoom,
        Always,
    }

    static readonly KitchenForm old = new() { Face = typeof(OldKitchen), AsksDishRow = true, IsQuiet = true, MostAtOnce = int.MaxValue };
    static readonly KitchenForm early = new() { PanThrow = "burnt", DoneMachineGives = true, MachineStarts = Start.Always };
    static readonly KitchenForm late = new() { PanThrow = "burnt" };
    static readonly KitchenForm list = new() { DevicesLay = true, PlateSquashes = true, CupSound = "always" };

    static readonly KitchenForm data = new()
    {
        Face = typeof(GameLogicManagerBaseNew),
        MachineStarts = Start.Never,
        DevicesLay = true,
        CupSound = "refused",
        Count = "uses",
        MostAtOnce = int.MaxValue,
        LeastEndsWalk = true,
    };

    public static KitchenForm? Of(string name) => name switch { "old" => old, "early" => early, "late" => late, "list" => list, "data" => data, _ => null };

    /// <summary>What its kitchens derive from.</summary>
    public Type Face { get; init; } = typeof(SlotKitchen);

    public string PanThrow { get; init; } = "idle";
    public string CupSound { get; init; } = "never";
    public string Count { get; init; } = "level";

    /// <summary>A done machine on a slot gives what it made and starts again.</summary>
    public bool DoneMachineGives { get; init; }

    /// <summary>When a tap starts an idle machine on a slot.</summary>
    public Start MachineStarts { get; init; } = Start.IfRoom;

    /// <summary>A tap on a device without a method of its own lays its food.</summary>
    public bool DevicesLay { get; init; }

    /// <summary>A plate squashes before its dish is offered.</summary>
    public bool PlateSquashes { get; init; }

    /// <summary>Conditions ask the table's row of the dish on a plate, and the table is not asked what may join it.</summary>
    public bool AsksDishRow { get; init; }

    /// <summary>No put sound, and food that moves on is not counted as used again.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Dishes that one tap on a slot may start.</summary>
    public int MostAtOnce { get; init; } = 3;

    /// <summary>A plate with too few foods keeps a topping from those behind it.</summary>
    public bool LeastEndsWalk { get; init; }
}
