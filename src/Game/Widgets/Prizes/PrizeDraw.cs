namespace Tobrellan.Game;

/// <summary>Draws from a pool in which some prizes come more often than others.</summary>
public static class PrizeDraw
{
    public static int Draw<T>(IReadOnlyList<T> pool, Func<T, int> weight, bool zeroMayWin = true) => At(pool, weight, Rand.Int(0, Math.Max(1, pool.Sum(weight))), zeroMayWin);

    /// <summary>
    /// The place that a number from 0 to the sum of all weights belongs to. Unless it is forbidden, a first prize of weight 0
    /// wins with the number 0.
    /// </summary>
    public static int At<T>(IReadOnlyList<T> pool, Func<T, int> weight, int number, bool zeroMayWin = true)
    {
        var sum = 0;
        for (var place = 0; place < pool.Count; place++)
        {
            sum += weight(pool[place]);
            if (zeroMayWin ? sum >= number : sum > number)
                return place;
        }
        return pool.Count - 1;
    }
}
