/*
 * Gives one way to get and set a type's public fields and properties by name. Of looks in the
 * table that All builds once per type and keeps in known. For each property OfProperty chooses
 * between the field behind it and the property itself, so a FieldMember may stand for a property
 * and carry its name.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>A public field or property that files can set.</summary>
abstract class Member(string name, Type type)
{
    /// <summary>
    /// NonPublic is there for the private fields behind properties, so All tests for public itself.
    /// DeclaredOnly, because All walks the base types one by one.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<Type, Dictionary<string, Member>> known = [];

    public readonly string Name = name;
    public readonly Type Type = type;

    /// <summary>Set when copies take the value along only because a file has bound it.</summary>
    public CopyMember? Bound;

    public abstract object? Get(object target);

    public abstract void Set(object target, object? value);

    /// <summary>
    /// Neither Set tests this, so a caller must ask first.
    /// </summary>
    public virtual bool IsReadOnly => false;

    public static Member? Of(Type type, string name) => All(type).GetValueOrDefault(name);

    /// <summary>By exact name; the most derived one where names are hidden.</summary>
    public static Dictionary<string, Member> All(Type type)
    {
        if (known.TryGetValue(type, out var members))
            return members;
        members = [];
        // From the derived type down to its bases, where TryAdd keeps the first of a name. Members
        // of Living, object and what lies between are left out.
        for (var level = type; level is not null && level != typeof(object) && level != typeof(Living); level = level.BaseType)
        {
            foreach (var field in level.GetFields(Own))
            {
                if (field.IsPublic)
                    members.TryAdd(field.Name, new FieldMember(field.Name, field, field.IsInitOnly));
            }
            foreach (var property in level.GetProperties(Own))
            {
                // Indexers are skipped, and a property that can only be set is taken as well.
                if (property.GetMethod?.IsPublic == true && property.GetIndexParameters().Length == 0)
                    members.TryAdd(property.Name, OfProperty(property));
                else if (property.SetMethod?.IsPublic == true && property.GetIndexParameters().Length == 0)
                    members.TryAdd(property.Name, new PropertyMember(property));
            }
        }
        return known[type] = members;
    }

    static Member OfProperty(PropertyInfo property)
    {
        var canSet = property.SetMethod?.IsPublic == true;
        // Without a public setter nobody sets it from a file, so a setter written by hand does not
        // matter: "Count { get; private set; }" becomes a read-only FieldMember. A computed
        // property has no such field and goes on to PropertyMember.
        var isPlain = !canSet || !CopyCode.IsHandWritten(property);
        // Setting the field behind a plain property spares the runtime a stub for each of them.
        if (isPlain && property.DeclaringType!.GetField($"<{property.Name}>k__BackingField", Own) is { } field && field.IsDefined(typeof(CompilerGeneratedAttribute)))
            return new FieldMember(property.Name, field, !canSet);
        var member = new PropertyMember(property);
        // A signal that a component only passes on, from a part of its own.
        if (!canSet && property.PropertyType.IsAssignableTo(typeof(IBindable)))
            member.Bound = new CopyMember(property);
        if (canSet && property.DeclaringType!.Assembly != typeof(Component).Assembly && property.DeclaringType.IsAssignableTo(typeof(Component)))
            member.Bound = new CopyMember(property);
        return member;
    }

    sealed class FieldMember(string name, FieldInfo field, bool isReadOnly) : Member(name, field.FieldType)
    {
        public override bool IsReadOnly => isReadOnly;
        public override object? Get(object target) => field.GetValue(target);
        public override void Set(object target, object? value) => field.SetValue(target, value);
    }

    sealed class PropertyMember(PropertyInfo property) : Member(property.Name, property.PropertyType)
    {
        /// <summary>
        /// Made at the first Set and kept, so later ones cost a delegate call and no reflection.
        /// </summary>
        Action<object, object?>? set;

        public override bool IsReadOnly => property.SetMethod?.IsPublic != true;
        public override object? Get(object target) => property.GetValue(target);
        public override void Set(object target, object? value) => (set ??= Setter())(target, value);

        Action<object, object?> Setter()
        {
            // A struct arrives boxed and must be changed inside its box; a cast to its type would
            // change a copy.
            if (property.DeclaringType!.IsValueType)
                return property.SetValue;
            return (Action<object, object?>)typeof(PropertyMember).GetMethod(nameof(Wrap), BindingFlags.Static | BindingFlags.NonPublic)!
                .MakeGenericMethod(property.DeclaringType, property.PropertyType).Invoke(null, [property.SetMethod])!;
        }

        static Action<object, object?> Wrap<TTarget, TValue>(MethodInfo method) where TTarget : class
        {
            var set = method.CreateDelegate<Action<TTarget, TValue>>();
            // The value must have the property's type already, as the cast converts nothing: a
            // boxed int for a float property throws an InvalidCastException.
            return (target, value) => set((TTarget)target, (TValue)value!);
        }
    }
}
