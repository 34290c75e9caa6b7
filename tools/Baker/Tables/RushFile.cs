using System.Globalization;
using System.Text.RegularExpressions;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Baker.Tables;

/// <summary>The "rush" of a restaurant's levels, for the bot that tunes them. Levels that state none are left alone.</summary>
public sealed class RushFile(string path)
{
    readonly RestaurantFile source = new SourceFile(path).Read<RestaurantFile>();

    public bool Has(int main) => RushOf(main) is not null;

    /// <summary>Changes a loaded level to what it would be with another rush.</summary>
    public void Apply(LevelInfo level, double rush)
    {
        RushOf(level.lvl)![level.subLvl - 1] = rush;
        var made = new LevelMaker(source, number => RestaurantMaker.DishId(source, number)).Make(level.lvl, level.subLvl);
        (level.goals, level.limits, level.orders) = (made.goals, made.limits, made.orders);
    }

    /// <summary>Into the file; all else in it stays as it is written.</summary>
    public bool Write(int main, int sub, double rush)
    {
        if (RushOf(main) is not { } all)
            return false;
        all[sub - 1] = rush;
        var numbers = string.Join(", ", all.Select(number => number.ToString("0.00", CultureInfo.InvariantCulture)));
        File.WriteAllText(path, Regex.Replace(File.ReadAllText(path), $"""(?<="level": {main},.*"rush": \[)[^\]]*""", numbers));
        return true;
    }

    double[]? RushOf(int main) => source.Levels.ByHand.LastOrDefault(change => change.Level == main && change.Rush is not null)?.Rush;
}
