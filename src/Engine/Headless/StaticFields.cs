/*
 * Takes a snapshot of static state when constructed and writes it back at PutBack. The constructor
 * walks the given types, reads their static fields and turns what it finds into a list of actions,
 * which PutBack runs in the order they were recorded, as often as it is called. Snapshots are
 * shallow: an element goes back into its collection, but changes made inside the element stay.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>Remembers the static fields of some classes, and what is in their collections.</summary>
public sealed class StaticFields
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly List<Action> putBack = [];

    public StaticFields(IEnumerable<Type> types)
    {
        var seen = new HashSet<Type>();
        foreach (var type in types)
            // A generic base such as Singleton<T> has its own fields for each subclass.
            for (var one = type; one is { ContainsGenericParameters: false } && one.Assembly == type.Assembly && seen.Add(one); one = one.BaseType)
                Remember(one);
    }

    public void PutBack()
    {
        foreach (var action in putBack)
            action();
    }

    void Remember(Type type)
    {
        var fields = type.GetFields(Own);
        if (fields.Length == 0 || type.Name[0] == '<')   // the compiler's caches of lambdas
            return;
        RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        // Constants cannot be set, and a ThreadStatic field has a value for each thread, of which
        // only this thread's could be read.
        foreach (var field in fields)
            if (!field.IsLiteral && !field.IsDefined(typeof(ThreadStaticAttribute)))
                Remember(field);
    }

    void Remember(FieldInfo field)
    {
        var first = field.GetValue(null);
        if (Refill(first) is { } refill)
            putBack.Add(refill);
        // A readonly field keeps its object, so at most the contents are refilled; other fields
        // are also pointed back at their first object.
        if (!field.IsInitOnly)
            putBack.Add(() => field.SetValue(null, first));
    }

    static Action? Refill(object? value)
    {
        switch (value)
        {
            case Array array:
                var items = (Array)array.Clone();
                return () => Array.Copy(items, array, items.Length);
            // Must come before the IEnumerable case: a Dictionary has no public Add with one
            // parameter, so it would be passed over there.
            case IDictionary map:
                var entries = new List<DictionaryEntry>();
                foreach (DictionaryEntry entry in map)
                    entries.Add(entry);
                return map.IsReadOnly ? null : () => Refill(map, entries);
            case IBindable signal:
                return signal.Clear;
            case IEnumerable others when others.GetType().GetMethod("Clear", []) is { } clear:
                return Refill(others, clear);
            default:
                return null;
        }
    }

    static void Refill(IDictionary map, List<DictionaryEntry> entries)
    {
        map.Clear();
        foreach (var entry in entries)
            map.Add(entry.Key, entry.Value);
    }

    // Lists, sets, queues and stacks have no common way to fill them but a method with one value.
    static Action? Refill(IEnumerable collection, MethodInfo clear)
    {
        var type = collection.GetType();
        var add = type.GetMethods().FirstOrDefault(method => method.Name is "Add" or "Enqueue" or "Push" && method.GetParameters().Length == 1);
        if (add is null || collection is IList { IsReadOnly: true })
            return null;

        object?[] values = [.. collection.Cast<object?>()];
        // A stack lists its top first: after pushes of 1, 2, 3 it gives 3, 2, 1. Turned round, the
        // pushes leave 3 on top again.
        if (add.Name == "Push")
            Array.Reverse(values);
        return () =>
        {
            clear.Invoke(collection, null);
            foreach (var value in values)
                add.Invoke(collection, [value]);
        };
    }
}
