namespace Tobrellan.Game;

/// <summary>Lists by chance.</summary>
public static class GameUtility
{
    /// <summary>Moves so many items from one list to the other. When there are fewer, both are the same list and the answer is false.</summary>
    public static bool RandomList<T>(int count, ref List<T> input, out List<T> output)
    {
        if (input.Count < count)
        {
            Log.Warn("[GameUtility] Dont contains enough item;");
            output = input;
            return false;
        }
        output = new List<T>(count);
        while (output.Count < count)
        {
            var place = Rand.Int(0, input.Count);
            output.Add(input[place]);
            input.RemoveAt(place);
        }
        return true;
    }

    /// <summary>Shuffles in place. The last item only moves in the last step, so not all orders are equally likely.</summary>
    public static void DisruptList<T>(ref List<T> list)
    {
        for (var i = 0; i < list.Count; i++)
        {
            var other = Rand.Int(0, list.Count - 1);
            (list[i], list[other]) = (list[other], list[i]);
        }
    }
}
