using System.Text.RegularExpressions;

namespace Tobrellan.Game;

/// <summary>
/// Spells out a set of dishes. Numbers side by side are one dish, <c>a | b</c> is one of them, <c>[x]</c> may be missing,
/// <c>any(..)</c> is each at most once and <c>any2(..)</c> at most two of them. Plain dishes come first.
/// </summary>
sealed partial class DishSet
{
    readonly Queue<string> words;

    DishSet(string set) => words = new(Word().Matches(set).Select(match => match.Value));

    [GeneratedRegex(@"any2?\(|\d+|\S")]
    private static partial Regex Word();

    /// <exception cref="FormatException">It is no set.</exception>
    public static List<List<int>> Of(string set)
    {
        var reader = new DishSet(set);
        var dishes = reader.Choice();
        if (reader.words.Count > 0)
            throw new FormatException();
        return [.. dishes.Where(dish => dish.Count > 0).DistinctBy(dish => string.Join(' ', dish.Order()))];
    }

    List<List<int>> Choice()
    {
        var dishes = Sequence();
        while (Skip("|"))
            dishes.AddRange(Sequence());
        return dishes;
    }

    List<List<int>> Sequence()
    {
        List<List<int>> dishes = [[]];
        while (words.TryPeek(out var word) && word is not ("|" or "]" or ")"))
        {
            var endings = Item(words.Dequeue());
            dishes = [.. dishes.SelectMany(dish => endings.Select(ending => dish.Concat(ending).ToList()))];
        }
        return dishes;
    }

    List<List<int>> Item(string word) => word switch
    {
        "[" => [[], .. Until("]")],
        "(" => Until(")"),
        "any(" => Some(int.MaxValue),
        "any2(" => Some(2),
        _ => [[int.Parse(word)]],
    };

    List<List<int>> Until(string end) => Choice() is var dishes && Skip(end) ? dishes : throw new FormatException();

    List<List<int>> Some(int most)
    {
        if (Until(")") is not [var foods])
            throw new FormatException();
        List<List<int>> choices = [[]];
        for (var next = 0; next < choices.Count; next++)
        {
            var chosen = choices[next];
            if (chosen.Count < most)
                choices.AddRange(foods.Skip(chosen.Count == 0 ? 0 : foods.IndexOf(chosen[^1]) + 1).Select(food => chosen.Append(food).ToList()));
        }
        return choices;
    }

    bool Skip(string word) => words.TryPeek(out var next) && next == word && words.TryDequeue(out _);
}
