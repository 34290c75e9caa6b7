/*
 * Turns a parsed record into one that can be played, or refuses it. MakeSound first lets DamageOf
 * look for lost progress and throws with its text; only then does FillGaps walk through the
 * record, dropping nulls from collections and filling members declared non-null. That order
 * matters, because filling first would turn lost levels into an empty list and hide the damage.
 * The record is changed in place and each repair is logged. Visited objects are not remembered, so
 * the record must not contain cycles.
 */
using System.Collections;
using System.Reflection;

namespace Tobrellan.Game.DremloFile;

// Text that parses is not yet a player. Gaps that cost no progress are filled; all else counts as damage.
public sealed partial class DmSaveData
{
    /// <summary>The record without its gaps. Throws <see cref="InvalidDataException"/> when nobody could play with it.</summary>
    public static TableItem MakeSound(TableItem? record)
    {
        if (DamageOf(record) is { } damage)
            throw new InvalidDataException(damage);
        FillGaps(record!, new NullabilityInfoContext());
        return record!;
    }

    /// <summary>
    /// Returns null for a sound record, otherwise the reason that becomes the exception's message.
    /// </summary>
    static string? DamageOf(TableItem? record)
    {
        if (record is null)
            return "there is no record in it";
        if (record.PlayerWorldInfos?.Worlds is not { } cities)
            return "it has no cities";
        // A null city fails this pattern too, so it counts as damage and is not quietly dropped
        // later.
        if (cities.Exists(city => city is not { Levels: not null, Shops: not null }))
            return "a city has lost its levels or restaurants";
        // No cities with LastActiveCity 0 is a new player, but no cities with 3 is damage. If
        // there are cities, 0 looks for city 1 and 3 for city 3.
        var isNew = cities.Count == 0 && record.LastActiveCity == 0;
        return isNew || cities.Exists(city => city.ID == Math.Max(1, record.LastActiveCity)) ? null : $"the player never came to city {record.LastActiveCity}";
    }

    static void FillGaps(object part, NullabilityInfoContext nullability)
    {
        if (part is IList list)
            DropNulls(list);
        else if (part is IDictionary map)
            DropNulls(map);
        else
            FillMembers(part, nullability);

        // A dictionary gives its values and a list its entries; other objects give nothing, as
        // FillMembers has already been through them.
        foreach (var inner in (part as IDictionary)?.Values ?? part as IList ?? Array.Empty<object>())
        {
            if (CanHaveGaps(inner))
                FillGaps(inner, nullability);
        }
    }

    static void FillMembers(object part, NullabilityInfoContext nullability)
    {
        foreach (var property in part.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
        {
            // Indexers are left out because GetValue would need an argument, and read-only
            // properties because they could not be filled.
            if (property is { CanWrite: true, PropertyType.IsValueType: false } && property.GetIndexParameters() is [])
                Fill(property, property.PropertyType, property.GetValue(part), () => nullability.Create(property), property.SetValue);
        }
        foreach (var field in part.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public))
        {
            if (!field.FieldType.IsValueType)
                Fill(field, field.FieldType, field.GetValue(part), () => nullability.Create(field), field.SetValue);
        }

        void Fill(MemberInfo member, Type type, object? value, Func<NullabilityInfo> declared, Action<object, object?> set)
        {
            // An object that is present is searched further. The declaration is looked up only for
            // a null, and a nullable member keeps it.
            if (CanHaveGaps(value))
            {
                FillGaps(value!, nullability);
            }
            else if (value is null && declared().ReadState == NullabilityState.NotNull)
            {
                Log.Warn($"The save lacked {part.GetType().Name}.{member.Name}; it is empty now");
                set(part, Empty(type));
            }
        }
    }

    /// <summary>
    /// Structs are left out even if they hold references: the value arrives boxed, so a repair
    /// would change only that copy.
    /// </summary>
    static bool CanHaveGaps(object? value) => value is not (null or string or ValueType);

    /// <summary>
    /// Other types need a public parameterless constructor, or CreateInstance throws.
    /// </summary>
    static object? Empty(Type type) => type == typeof(string) ? "" : type.IsArray ? Array.CreateInstanceFromArrayType(type, 0) : Activator.CreateInstance(type);

    static void DropNulls(IList list)
    {
        // Searches anew after each removal because the places shift: in [a, null, null] index 1 is
        // removed twice. Arrays have a fixed size and keep their nulls.
        while (!list.IsFixedSize && list.IndexOf(null) is >= 0 and var index)
        {
            Log.Warn($"The save had an empty place in a list of {list.GetType().GenericTypeArguments[0].Name}; it is left out");
            list.RemoveAt(index);
        }
    }

    static void DropNulls(IDictionary map)
    {
        // ToList gathers the keys first, so the map is not changed while its keys are being read.
        foreach (var key in map.Keys.Cast<object>().Where(key => map[key] is null).ToList())
        {
            Log.Warn($"The save had nothing under \"{key}\"; it is left out");
            map.Remove(key);
        }
    }
}
