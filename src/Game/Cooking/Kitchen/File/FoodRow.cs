namespace Tobrellan.Game;

/// <summary>What becomes of an ingredient when it is tapped. Several may share an element; each gets a row of its own.</summary>
public sealed class FoodRow : KitchenLine
{
    public List<int> n = [];
    public int line = 1;
    public List<string> look = [];
    public string to = "";   // a row; else the line's plates
    public Fill fill;
    public int box;   // another food, whose box it comes from
    public List<int> with = [];   // other foods, with which it always comes
    public string @do = "";
    public string into = "";   // empty, filled or any plates
    public List<int> has = [];   // what must lie there
    public List<int> not = [];   // and what must not
    public int least;
    public List<int> exact = [];
    public string cooks = "";   // the pans where it cooks, if it reaches them over several places
    public List<int> styles = [];   // foods that bring out its first, second and third style; the last that lies there counts
    public bool turns;   // joins what is half done in a pan, and starts its second half

    public int Number => n[0];

    public string LookOf(int food) => look.Count == 0 ? "" : look[Math.Clamp(n.IndexOf(food), 0, look.Count - 1)];
}
