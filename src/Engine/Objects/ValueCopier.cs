/*
 * Makes deep copies by choosing one delegate for each type and keeping it. ValueCopier picks the
 * way when a type is first used: collections go to Collections, which comes back to ValueCopier
 * for the items, and deep reference types go to PartCopier. The Copier travels through all calls
 * and remembers which parts already have a copy, so shared parts stay shared within one copying.
 */
using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>Copies values of one type deeply: lists, structs and parts that every owner has for itself.</summary>
static class ValueCopier<T>
{
    public static readonly Func<T, Copier, T> Copy = Make();

    static Func<T, Copier, T> Make()
    {
        var type = typeof(T);
        // The method is found by name and closed over the item types: int[] leads to Array<int>, a
        // dictionary to Map with key and value. Each name must therefore stay public and without
        // overloads.
        if (CopyWays.IsCollection(type))
            return (Func<T, Copier, T>)typeof(Collections).GetMethod(Collections.For(type))!
                .MakeGenericMethod(type.IsArray ? [type.GetElementType()!] : type.GetGenericArguments())
                .CreateDelegate(typeof(Func<T, Copier, T>));
        return CopyWays.Of(type) switch
        {
            CopyWay.Turn => static (value, copier) => (T)copier.Of((object?)value)!,
            CopyWay.Deep when type.IsValueType => CopyCode.Struct<T>(),
            CopyWay.Deep => (value, copier) => (T)PartCopier.Copy(value, copier)!,
            _ => static (value, _) => value,
        };
    }
}

static class Collections
{
    public static string For(Type type) =>
        type.IsArray ? nameof(Array) : type.GetGenericTypeDefinition() == typeof(List<>) ? nameof(List) : nameof(Map);

    public static TItem[]? Array<TItem>(TItem[]? from, Copier copier)
    {
        if (from is null)
            return null;
        // The shallow clone is already enough for plain items; only those that need work are
        // replaced one by one.
        var copy = (TItem[])from.Clone();
        if (CopyWays.Of(typeof(TItem)) is CopyWay.Turn or CopyWay.Deep)
        {
            for (var i = 0; i < copy.Length; i++)
                copy[i] = ValueCopier<TItem>.Copy(copy[i], copier);
        }
        return copy;
    }

    public static List<TItem>? List<TItem>(List<TItem>? from, Copier copier)
    {
        if (from is null)
            return null;
        if (CopyWays.Of(typeof(TItem)) is not (CopyWay.Turn or CopyWay.Deep))
            return [.. from];
        var copy = new List<TItem>(from.Count);
        foreach (var item in from)
            copy.Add(ValueCopier<TItem>.Copy(item, copier));
        return copy;
    }

    public static Dictionary<TKey, TValue>? Map<TKey, TValue>(Dictionary<TKey, TValue>? from, Copier copier) where TKey : notnull
    {
        if (from is null)
            return null;
        // Takes over the comparer, so that keys are matched in the copy as they were in the
        // source.
        var copy = new Dictionary<TKey, TValue>(from.Count, from.Comparer);
        foreach (var (key, value) in from)
            copy.Add(ValueCopier<TKey>.Copy(key, copier), ValueCopier<TValue>.Copy(value, copier));
        return copy;
    }
}

/// <summary>Copies parts: records and classes marked as copied, by what they are and not by the field's type.</summary>
static class PartCopier
{
    /// <summary>
    /// MemberwiseClone is protected, hence the reflection; the delegate takes the object to clone
    /// as its argument.
    /// </summary>
    static readonly Func<object, object> clone =
        typeof(object).GetMethod("MemberwiseClone", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Func<object, object>>();

    static readonly Dictionary<Type, Action<object, Copier>> menders = [];

    public static object? Copy(object? part, Copier copier)
    {
        if (part is null)
            return null;
        if (copier.Known(part, out var copy))
            return copy;
        copy = clone(part);
        // Must come before mending: a part that leads back to itself is then found by Known, where
        // it would otherwise be copied without end.
        copier.Remember(part, copy);
        var type = part.GetType();
        if (!menders.TryGetValue(type, out var mend))
            menders[type] = mend = CopyCode.Mender(type);
        mend(copy, copier);
        return copy;
    }
}
