namespace Tobrellan.Game;

public static class ListExtensions
{
    public static bool IsNullOrEmpty<T>(this IReadOnlyCollection<T>? list) => list is not { Count: > 0 };

    /// <summary>True when the index may be used, whatever the name says.</summary>
    public static bool IsInvalidIndex<T>(this IReadOnlyCollection<T>? list, int index) => index >= 0 && index < (list?.Count ?? 0);

    /// <summary>The same numbers, each as often, in any order. Texts count as the numbers that they write.</summary>
    public static bool SameAs(this List<int>? theList, List<string>? anotherList) => SameItems(theList?.ConvertAll(static number => $"{number}"), anotherList);

    public static bool SameAs(this List<int>? theList, List<int>? anotherList) => SameItems(theList, anotherList);

    /// <summary>Every item of the target is in the list, however often.</summary>
    public static bool IsContainsAll<T>(this List<T> list, List<T> target) => target.TrueForAll(list.Contains);

    /// <summary>Every item of the second list is in the first one at least as often.</summary>
    public static bool IsTrueContainsAll<T>(this List<T> listA, List<T> listB)
    {
        var rest = new List<T>(listA);
        return listB.TrueForAll(rest.Remove);
    }

    /// <summary>A new list that grows by chance at its front or its end. Not every order is equally likely.</summary>
    public static List<T> RandomSort<T>(this List<T> mineList)
    {
        var sorted = new List<T>(mineList.Count);
        foreach (var item in mineList)
            sorted.Insert(Rand.Int(0, 2) == 1 ? sorted.Count : 0, item);
        return sorted;
    }

    static bool SameItems<T>(List<T>? one, List<T>? other) => (one?.Count ?? 0) == (other?.Count ?? 0) && (one is null || other is null || other.IsTrueContainsAll(one));
}
