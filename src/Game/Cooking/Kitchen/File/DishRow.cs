namespace Tobrellan.Game;

/// <summary>Dishes that are made in one way.</summary>
public sealed class DishRow : KitchenLine
{
    public string set = "";
    public int no;   // of its first dish, where code names it
    public bool row = true;   // false: such a plate can be laid, but the tables must not know it
}
