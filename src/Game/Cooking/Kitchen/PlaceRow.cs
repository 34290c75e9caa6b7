using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

public enum PlaceKind
{
    plate,
    pan,
    cup,
    stock,
    slot,
    prop,
}

/// <summary>One, or all that fit.</summary>
public enum Fill
{
    One,
    All,
}

/// <summary>Things of one kind in a kitchen, in unlock order: plates, pans, cups, ingredients.</summary>
public sealed class PlaceRow
{
    public string name = "";   // "2.pans", or a field of the kitchen's class
    public PlaceKind? kind;
    public int line;
    public string tap = "";   // what a tap on it tells, where the name does not say it
    public ETouchItemType? target;
    public int device;   // whose level unlocks and counts
    public string count = "level";
    public List<float> at = [];   // canvas units from the middle of the view
    public List<float> step = [];
    public int places;
    public string look = "";
    public string glow = "";
    public int starts;   // food that a tap on the empty place begins
    public int gives;
    public string to = "";
    public Fill fill;
    public string turn = "";   // "tap": food cooks in halves
    public int sizzle;   // sound
    public string serve = "";
    public string @throw = "";
    public int auto;   // turn in which the auto-serve prop offers the row
    public bool counts = true;
    public int fills;   // drink of the cups
    public string pour = "";
    public string sound = "";
    public List<int> holds = [];   // food of each place
    public string refill = "";
    public string @do = "";   // method of the kitchen
    public string helps = "";

    public PlaceKind Kind => kind ?? name[(name.IndexOf('.') + 1)..] switch
    {
        "plates" => PlaceKind.plate,
        "pans" => PlaceKind.pan,
        "cups" => PlaceKind.cup,
        _ => PlaceKind.prop,
    };

    public int Line => line != 0 ? line : char.IsDigit(name[0]) ? name[0] - '0' : tap.Length > 1 && char.IsDigit(tap[0]) ? tap[0] - '0' : 1;

    /// <summary>Where each place stands, in the scene's units.</summary>
    public Vector2[] Points
    {
        get
        {
            if (step.Count < 2)
                return [.. at.Chunk(2).Where(pair => pair.Length == 2).Select(pair => new Vector2(pair[0], pair[1]) / 100)];
            return [.. Enumerable.Range(0, places != 0 ? places : Kind == PlaceKind.slot ? 5 : 3).Select(i => new Vector2(at[0] + (i * step[0]), at[1] + (i * step[1])) / 100)];
        }
    }

    /// <summary>Which marks of the no-burn booster are this row's; -1 for none.</summary>
    public int GlowKind => glow != "" && char.IsDigit(glow[0]) ? glow[0] - '0' : -1;

    /// <summary>Each machine level has places of its own: one, two, three.</summary>
    public bool IsGrouped => count == "group";

    /// <summary>The machine level to which a place of a grouped row belongs, else its turn; from 0.</summary>
    public int StepOf(int index) => IsGrouped ? (index == 0 ? 0 : index < 3 ? 1 : 2) : Math.Min(index, 2);

    /// <summary>The food that a slot holds.</summary>
    public int FoodOf(int index) => holds.Count == 0 ? index + 1 : index < holds.Count ? holds[index] : 0;
}
