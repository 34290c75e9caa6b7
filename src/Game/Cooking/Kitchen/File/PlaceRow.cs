using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Things of one kind in a kitchen, in unlock order: plates, pans, cups, ingredients.</summary>
public sealed class PlaceRow : KitchenLine
{
    const int usualPlaces = 3;
    const float canvasUnits = 100;

    public string name = "";   // "2.pans", or a field of the kitchen's class
    public PlaceKind? kind;
    public int line;
    public string tap = "";   // what a tap on it tells, where the name does not say it
    public ETouchItemType? target;   // tells two rows with the same numbers apart
    public int device;   // whose level unlocks and counts
    public string count = "";
    public List<float> at = [];   // canvas units from the middle of the view
    public List<float> step = [];
    public int places;
    public string look = "";
    public string glow = "";   // kind of its no-burn marks, and "solo" where each level has marks of its own
    public int starts;   // food that a tap on the empty place begins
    public int gives;   // else all that lies there
    public string to = "";
    public Fill fill;
    public bool shared;   // by several lines: each food leaves for the plates of its own
    public string turn = "";   // "tap": food cooks in halves
    public int sizzle;   // sound
    public string serve = "";
    public string @throw = "";
    public int auto;   // turn in which the auto-serve prop offers the row
    public bool counts = true;   // towards the dishes that an event kitchen reports
    public int fills;   // drink of the cups
    public string pour = "";
    public string sound = "";
    public List<int> holds = [];   // food of each place
    public List<int> stacks = [];   // lines whose dishes are served only from here, as sets
    public string refill = "";   // "own": the class does it
    public string @do = "";   // method of the kitchen
    public string helps = "";   // row that stands still unless this one is tapped

    Vector2[] written = [];

    public PlaceKind Kind { get; private set; }
    public int Line { get; private set; }

    /// <summary>Where each place stands when all are there, in the scene's units.</summary>
    public Vector2[] Points { get; private set; } = [];

    /// <summary>Food can lie here.</summary>
    public bool HasContainers => Kind is PlaceKind.plate or PlaceKind.pan or PlaceKind.cup;

    /// <summary>A stock that makes its food itself.</summary>
    public bool RefillsItself => refill is not ("" or "own");

    /// <summary>Which marks of the no-burn booster are this row's; -1 for none.</summary>
    public int GlowKind => glow != "" && char.IsDigit(glow[0]) ? glow[0] - '0' : -1;

    public bool GlowsSolo => IsGrouped || Spreads || glow.EndsWith("solo", StringComparison.Ordinal);

    /// <summary>Each machine level has places of its own: one, two, three.</summary>
    public bool IsGrouped => count == "group";

    /// <summary>Its three places stand elsewhere at each level.</summary>
    public bool Spreads => written.Length != Points.Length;

    /// <summary>The machine level to which a place of a grouped row belongs, else its turn; from 0.</summary>
    public int StepOf(int index) => IsGrouped ? (index == 0 ? 0 : index < 3 ? 1 : 2) : Math.Min(index, 2);

    /// <summary>Where a place stands at a level of the device.</summary>
    public Vector2 PointOf(int index, int level) => Spreads && index < level && level < usualPlaces ? written[level - 1 + index] : Points[index];

    /// <summary>Where the no-burn marks of each of the three levels lie; levels from 0.</summary>
    public IEnumerable<(int Step, Vector2 At)> Marks() =>
        GlowsSolo && !IsGrouped
            ? Enumerable.Range(0, usualPlaces).SelectMany(level => Points.Take(level + 1).Select((_, index) => (level, PointOf(index, level + 1))))
            : Points.Select((at, index) => (StepOf(index), at));

    /// <summary>The food that a place is for; 0 for any.</summary>
    public int FoodOf(int index) => index >= 0 && index < holds.Count ? holds[index] : 0;

    /// <summary>How many places come before this one: of a row that holds several foods, those for the same.</summary>
    public int TurnOf(int index) => Kind == PlaceKind.pan ? index : holds.Take(index).Count(food => food == holds[index]);

    /// <summary>What its name says.</summary>
    internal void ReadName()
    {
        Kind = kind ?? name[(name.IndexOf('.') + 1)..] switch
        {
            "plates" => PlaceKind.plate,
            "pans" => PlaceKind.pan,
            "cups" => PlaceKind.cup,
            _ => PlaceKind.prop,
        };
        Line = line != 0 ? line : LineIn(name) ?? LineIn(tap) ?? 1;
    }

    static int? LineIn(string text) => text.Split('.') is [var first, _] && int.TryParse(first, out var number) ? number : null;

    /// <summary>Fills in what the file left out.</summary>
    internal void Complete(KitchenForm form)
    {
        count = Or(count, Kind == PlaceKind.prop ? "level" : form.Count);
        serve = Or(serve, Kind == PlaceKind.cup ? "first" : "tapped");
        sound = Or(sound, Kind == PlaceKind.cup ? form.CupSound : "never");
        @throw = Or(@throw, Kind switch { PlaceKind.plate => "any", PlaceKind.pan => form.PanThrow, _ => "never" });

        written = [.. at.Chunk(2).Where(pair => pair.Length == 2).Select(pair => new Vector2(pair[0], pair[1]) / canvasUnits)];
        if (written is [var first] && step is [var right, var up])
        {
            var all = places != 0 ? places : holds.Count != 0 ? holds.Count : usualPlaces;
            written = [.. Enumerable.Range(0, all).Select(index => first + (index * new Vector2(right, up) / canvasUnits))];
        }
        var areThree = places == usualPlaces || (places == 0 && count == "level" && holds.Count == 0);
        Points = areThree && at.Count == 4 * usualPlaces ? written[usualPlaces..] : written;
    }

    static string Or(string stated, string usual) => stated != "" ? stated : usual;
}
