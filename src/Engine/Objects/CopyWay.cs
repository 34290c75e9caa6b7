using System.Collections.Concurrent;
using System.Reflection;

namespace Tobrellan.Engine;

enum CopyWay : byte
{
    Leave,          // the copy keeps what its constructor made
    Share,
    Turn,           // a scene object or component: to its copy when it lies in the subtree
    Deep,
    Listeners,
}

static class CopyWays
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, CopyWay> known = [];

    /// <summary>How a copy takes over a value of this type. What files cannot bind (maps, delegates, plain classes) is left.</summary>
    public static CopyWay Of(Type type)
    {
        if (known.TryGetValue(type, out var way))
            return way;
        known[type] = CopyWay.Share;    // ends the circle of a type that holds itself
        return known[type] = WorkOut(type);
    }

    /// <summary>Lists and the like, of which every owner has its own.</summary>
    public static bool IsCollection(Type type) =>
        type.IsArray || (type.IsGenericType && type.GetGenericTypeDefinition() is var open && (open == typeof(List<>) || open == typeof(Dictionary<,>)));

    /// <summary>The fields that a memberwise clone still shares with its source.</summary>
    public static IEnumerable<FieldInfo> StillShared(Type type)
    {
        for (var level = type; level is not null && level != typeof(object) && level != typeof(ValueType); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own))
            {
                if (Of(field.FieldType) is CopyWay.Turn or CopyWay.Deep || IsCollection(field.FieldType))
                    yield return field;
            }
        }
    }

    /// <summary>Whether every copy gets its own instance of this class.</summary>
    public static bool IsOwnPart(Type type) =>
        type.IsDefined(typeof(CopiedAttribute), inherit: true) || (IsRecord(type) && (CanChange(type) || StillShared(type).Any(HoldsObjects)));

    public static bool IsRecord(Type type) => type.IsClass && type.GetMethod("<Clone>$") is not null;

    static CopyWay WorkOut(Type type)
    {
        if (type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(Type))
            return CopyWay.Share;
        if (type.IsAssignableTo(typeof(Living)) || (type.IsInterface && !type.IsGenericType))
            return CopyWay.Turn;
        if (type.IsAssignableTo(typeof(IBindable)))
            return CopyWay.Listeners;
        if (type.IsPointer || type == typeof(object) || type.IsAssignableTo(typeof(Delegate)))
            return CopyWay.Leave;
        if (type.IsValueType)
            return StillShared(type).Any() ? CopyWay.Deep : CopyWay.Share;
        if (IsCollection(type))
            return type.IsArray || type.GetGenericTypeDefinition() == typeof(List<>)
                ? Of(type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0]) == CopyWay.Leave ? CopyWay.Leave : CopyWay.Deep
                : CopyWay.Leave;
        if (IsOwnPart(type))
            return CopyWay.Deep;
        return IsRecord(type) || type.Assembly == typeof(Living).Assembly ? CopyWay.Share : CopyWay.Leave;
    }

    static bool CanChange(Type type)
    {
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
        {
            if (level.GetFields(Own).Any(field => !field.IsInitOnly))
                return true;
        }
        return false;
    }

    static bool HoldsObjects(FieldInfo field)
    {
        var type = field.FieldType;
        if (type.IsArray)
            type = type.GetElementType()!;
        else if (IsCollection(type))
            type = type.GetGenericArguments()[^1];
        return Of(type) is CopyWay.Turn or CopyWay.Deep;
    }
}
