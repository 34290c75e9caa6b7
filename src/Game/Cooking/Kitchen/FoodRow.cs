namespace Tobrellan.Game;

/// <summary>What becomes of an ingredient when it is tapped. Several that share it stand in one row.</summary>
public sealed class FoodRow
{
    public List<int> n = [];
    public int line = 1;
    public List<string> look = [];
    public string to = "";   // the line's plates, or a row
    public Fill fill;
    public string @do = "";
    public string into = "";   // empty, filled or any
    public List<int> has = [];   // what must lie there
    public List<int> not = [];   // and what must not
    public int least;
    public List<int> exact = [];
    public bool turns;

    public string LookOf(int food) => n.IndexOf(food) is >= 0 and var place && place < look.Count ? look[place] : look is [var only, ..] ? only : "";
}
