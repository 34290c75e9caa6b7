/*
 * Fills the fields, properties and signals of a component from the entries and child elements that
 * a template file gives for it. Fill looks each name up on the target; Set then asks a reader for
 * a value of the member's type: ReadText for plain words, ReadElement for nested elements. Those
 * two call each other for lists, and ReadPart returns to Fill for parts, so nesting may go as deep
 * as the file does. The readers throw on bad input, and the nearest loop catches and reports it
 * with its line, so that one mistake does not stop the rest from loading.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

sealed partial class Builder
{
    static readonly MethodInfo loadAsset = typeof(Builder).GetMethod(nameof(LoadAsset), BindingFlags.Static | BindingFlags.NonPublic)!;
    static readonly Dictionary<Type, Func<string, object?>> assetLoaders = [];

    /// <summary>Sets the members of a component, or of a part of one.</summary>
    void Fill(object target, Component owner, Element element, Scope scope)
    {
        foreach (var (name, raw, line) in element.Entries)
        {
            if (name == Kind)
                continue;
            try
            {
                var value = Text(scope, line, raw);
                // Signals come first: their text names a listener to bind, not a value that
                // ReadText could turn into the member's type.
                if (SignalOf(target.GetType(), name) is { } signal)
                {
                    ((IBindable)signal.Get(target)!).Bind(Listener(value, owner, scope));
                    Remember(signal, target, owner);
                }
                else
                {
                    Set(target, owner, name, member => ReadText(member.Type, value, owner, scope));
                }
            }
            catch (Exception problem)
            {
                Report(scope, line, $"{element.Name}.{name}: {Reason(problem)}");
            }
        }
        // Children come after the entries, so where both name the same member, the child's value
        // stays.
        foreach (var inner in element.Children)
        {
            try
            {
                Set(target, owner, inner.Name, member => ReadElement(member.Type, inner, owner, scope));
            }
            catch (Exception problem)
            {
                Report(scope, inner.Line, $"{element.Name}.{inner.Name}: {Reason(problem)}");
            }
        }
    }

    // Only after all members are set is the file of the clips known.
    void CheckFirstClip(Component component, Element element, Scope scope)
    {
        // Looks only when the file itself writes Auto; a value that the class sets by default is
        // not checked.
        if (element["Auto"] is not null && component is IPlaysClips { Auto: not "", File: not "" } player && !player.Has(player.Auto))
            Report(scope, element.Line, $"{element.Name}.Auto: {player.File} has no clip \"{player.Auto}\"");
    }

    /// <summary>
    /// The reader runs after the name and the right to write are checked, so a misspelt member
    /// loads no asset. A throw on the way leaves the member as it was and unremembered.
    /// </summary>
    static void Set(object target, Component owner, string name, Func<Member, object?> read)
    {
        var type = target.GetType();
        if (Member.Of(type, name) is not { } member)
            throw new FormatException($"{type.Name} has no such field or property{Nearest(type, name)}");
        if (member.IsReadOnly)
            throw new FormatException("it can only be read");
        member.Set(target, read(member));
        Remember(member, target, owner);
    }

    /// <summary>
    /// Notes on the component which of its bound members the file has set, each once. Members of a
    /// part are left out, because there the target is not the owner.
    /// </summary>
    static void Remember(Member member, object target, Component owner)
    {
        if (member.Bound is { } bound && ReferenceEquals(target, owner) && owner.FileBound?.Contains(bound) != true)
            (owner.FileBound ??= []).Add(bound);
    }

    /// <summary>
    /// A name that differs only in case wins over a slip: "speed" finds Speed. With nothing near,
    /// the empty answer lets the message end there.
    /// </summary>
    static string Nearest(Type type, string name)
    {
        var near = Member.All(type).Keys.FirstOrDefault(known => known.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? Member.All(type).Keys.FirstOrDefault(known => IsOneSlipAway(known, name));
        return near is null ? "" : $"; there is \"{near}\"";
    }

    // One letter too many, too few or wrong.
    static bool IsOneSlipAway(string a, string b)
    {
        var start = a.AsSpan().CommonPrefixLength(b);
        var end = 0;
        // Taking the start off the shorter length keeps both matches from counting a letter twice:
        // "aa" and "aaa" share a start of 2 and an end of 0, which leaves one letter over.
        while (end < Math.Min(a.Length, b.Length) - start && a[^(end + 1)] == b[^(end + 1)])
            end++;
        // The second half accepts two neighbours that changed places: "Width" and "Wdith" share 1
        // letter in front and 2 behind, and of the 2 between, the first of one is the second of
        // the other.
        return Math.Max(a.Length, b.Length) - start - end <= 1 || (a.Length == b.Length && a.Length - start - end == 2 && a[start] == b[start + 1]);
    }

    object? ReadText(Type type, string text, Component owner, Scope scope)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (TextValue.IsText(type))
            return TextValue.Read(type, text);
        if (CopyWays.IsCollection(type))
            return ReadWords(type, text, owner, scope);
        if (type.IsAssignableTo(typeof(Living)) || type.IsInterface)
            return ReadObject(type, text, owner, scope);
        // An empty text clears the member instead of looking for an asset without a name.
        return text == "" ? null : Asset(type, text);
    }

    object ReadWords(Type type, string text, Component owner, Scope scope)
    {
        var item = ItemOf(type);
        var words = TextValue.Words(text);
        var size = TextValue.WordsOf(item);
        // With items of 2 numbers, "1 2 3 4" makes two items, while "1 2 3" leaves one over and is
        // refused whole.
        if (words.Length % size != 0)
            throw new FormatException($"\"{text}\" should be groups of {size} numbers");
        var items = NewList(item);
        for (var i = 0; i < words.Length; i += size)
            items.Add(ReadText(item, size == 1 ? words[i] : string.Join(' ', words, i, size), owner, scope));
        return Finish(type, item, items);
    }

    object? ReadElement(Type type, Element element, Component owner, Scope scope)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (element.Children.Count == 0 && element.Entries.Count == 0)
        {
            // An empty element still means "" for a string. For other types it goes on below, as
            // an empty list or a part with nothing but its defaults.
            if (element.Text != "" || type == typeof(string))
                return ReadText(type, Text(scope, element.Line, element.Text), owner, scope);
        }
        if (!CopyWays.IsCollection(type))
            return ReadPart(type, element, owner, scope);

        var item = ItemOf(type);
        var items = NewList(item);
        foreach (var inner in element.Children)
        {
            try
            {
                items.Add(ReadElement(ItemClass(item, inner.Name), inner, owner, scope));
            }
            catch (Exception problem)
            {
                // A bad item is left out and the list goes on, so the items behind it move up one
                // place.
                Report(scope, inner.Line, $"{element.Name}: {Reason(problem)}");
            }
        }
        return Finish(type, item, items);
    }

    // The items of a list are called "item" or by their class.
    static Type ItemClass(Type item, string name)
    {
        if (name == "item" || name == item.Name)
            return item;
        if (item.IsClass && ClassNames.Find(name, item, out _) is { } derived)
            return derived;
        throw new FormatException($"a list of {item.Name} holds no \"{name}\"");
    }

    object ReadPart(Type type, Element element, Component owner, Scope scope)
    {
        if (type.IsAbstract || type.IsAssignableTo(typeof(Living)) || type.IsPrimitive)
            throw new FormatException($"a {type.Name} cannot be written as an element");
        // Structs pass, since each assignment copies them.
        if (type.IsClass && !CopyWays.IsRecord(type) && !CopyWays.IsOwnPart(type))
            throw new FormatException($"all copies would share one {type.Name}; mark the class [Copied] or make it a record");
        // Held as an object, a struct stays in one box, so what Fill sets is still there on
        // return.
        var part = NewPart(type);
        Fill(part, owner, element, scope);
        return part;
    }

    // Records with a list of values in their head have no empty constructor; what the file leaves out keeps its default.
    static object NewPart(Type type)
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        if (type.GetConstructor(Any, []) is { } plain)
            return plain.Invoke([]);
        // No constructor or initializer runs here: all fields start as zero or null, and the loop
        // below puts in the defaults of the longest public constructor. Null defaults need no
        // step.
        var part = RuntimeHelpers.GetUninitializedObject(type);
        var head = type.GetConstructors().MaxBy(made => made.GetParameters().Length);
        foreach (var value in head?.GetParameters() ?? [])
        {
            if (value.HasDefaultValue && value.DefaultValue is { } standard && Member.Of(type, value.Name!) is { } member)
                member.Set(part, value.ParameterType.IsEnum ? Enum.ToObject(value.ParameterType, standard) : standard);
        }
        return part;
    }

    static Type ItemOf(Type list)
    {
        if (list.IsArray)
            return list.GetElementType()!;
        // Throws before any item is read; Fill reports it under the member's name.
        return list.GetGenericTypeDefinition() == typeof(List<>) ? list.GetGenericArguments()[0] : throw new FormatException("files cannot fill a dictionary");
    }

    static IList NewList(Type item) => (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;

    static object Finish(Type type, Type item, IList items)
    {
        if (!type.IsArray)
            return items;
        // An array has a fixed length, so it is made only now that the count of good items is
        // known.
        var array = Array.CreateInstance(item, items.Count);
        items.CopyTo(array, 0);
        return array;
    }

    static object? Asset(Type type, string path)
    {
        if (!Assets.Loads(type))
            throw new FormatException($"a {type.Name} cannot be written as a text");
        // Reflection builds the typed loader once per type; later texts of that type reuse the
        // delegate.
        if (!assetLoaders.TryGetValue(type, out var load))
            assetLoaders[type] = load = loadAsset.MakeGenericMethod(type).CreateDelegate<Func<string, object?>>();
        if (load(path) is { } asset)
            return asset;
        // Before the baker is through, a missing picture is no mistake of the file.
        return Assets.Stage != BakeStage.Nothing ? throw new FormatException($"there is no {type.Name} \"{path}\"") : null;
    }

    /// <summary>
    /// Found by its name through reflection, so it has to stay private, static and without
    /// overloads.
    /// </summary>
    static object? LoadAsset<T>(string path) where T : class => Assets.Load<T>(path);
}
