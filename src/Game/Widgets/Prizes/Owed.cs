namespace Tobrellan.Game;

/// <summary>What a feature owes once its day, week or event is over: all that was won in it and not fetched. <see cref="LateGifts"/> pays it.</summary>
/// <param name="From">The words that tell the player where it comes from.</param>
/// <param name="IsOver">The time of what the record holds has run out.</param>
/// <param name="Take">Marks all of it as fetched and answers what it was, without granting it.</param>
public sealed record Owed(int From, Func<bool> IsOver, Func<IEnumerable<Goods>> Take);
