/*
 * Builds, as emitted IL, the delegates that carry values from an object to its copy. ComponentKind
 * asks for one per component class and CopyMember for one per bound property; both keep the
 * result, since nothing is cached here and building is the slow part. MembersOf picks the members,
 * and Code emits for each what its CopyWay calls for. The emitted code calls back into Copier to
 * turn references, copy deeply or hand over listeners. Mender and Struct work on fields that a
 * clone or a struct value still shares with its source.
 */
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>Writes the code that copies members, once for each type: a panel is copied without reflection.</summary>
static class CopyCode
{
    /// <summary>
    /// DeclaredOnly makes callers walk the base classes themselves, which is needed because
    /// reflection does not return a base's private fields from a derived type.
    /// </summary>
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Of and Deep are open generic methods here; each use closes them with the member's type.
    /// </summary>
    static readonly MethodInfo turn = typeof(Copier).GetMethod(nameof(Copier.Of))!;
    static readonly MethodInfo deep = typeof(Copier).GetMethod(nameof(Copier.Deep))!;
    static readonly MethodInfo listeners = typeof(Copier).GetMethod(nameof(Copier.Listeners))!;

    /// <summary>All members that copies of a component take along.</summary>
    public static Action<Component, Component, Copier> Component(Type type)
    {
        var method = NewMethod(typeof(Component), typeof(Component), typeof(Copier));
        var code = new Code(method.GetILGenerator(), type);
        foreach (var member in MembersOf(type))
            code.Copy(member);
        code.End();
        return method.CreateDelegate<Action<Component, Component, Copier>>();
    }

    /// <summary>One property that a file has bound.</summary>
    public static Action<Component, Component, Copier> Property(PropertyInfo property)
    {
        var method = NewMethod(typeof(Component), typeof(Component), typeof(Copier));
        // Typed by the declaring class, so the delegate also serves components of derived classes.
        var code = new Code(method.GetILGenerator(), property.DeclaringType!);
        code.Copy(property);
        code.End();
        return method.CreateDelegate<Action<Component, Component, Copier>>();
    }

    /// <summary>Gives a memberwise clone its own lists and parts.</summary>
    public static Action<object, Copier> Mender(Type type)
    {
        var method = NewMethod(typeof(object), typeof(Copier));
        var il = method.GetILGenerator();
        foreach (var field in CopyWays.StillShared(type))
        {
            // The object goes on the stack first and stays there while Deep works out the new
            // value, because Stfld takes the object below the value.
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Castclass, field.DeclaringType!);
            il.Emit(OpCodes.Ldarg_1);
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Castclass, field.DeclaringType!);
            il.Emit(OpCodes.Ldfld, field);
            il.Emit(OpCodes.Callvirt, deep.MakeGenericMethod(field.FieldType));
            il.Emit(OpCodes.Stfld, field);
        }
        il.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, Copier>>();
    }

    public static Func<T, Copier, T> Struct<T>()
    {
        var method = new DynamicMethod("Copy", typeof(T), [typeof(T), typeof(Copier)], typeof(CopyCode).Module, skipVisibility: true);
        var il = method.GetILGenerator();
        foreach (var field in CopyWays.StillShared(typeof(T)))
        {
            // The argument is already a by-value copy of the caller's struct. Its address is
            // loaded so that Stfld changes that copy, which is then returned.
            il.Emit(OpCodes.Ldarga_S, (byte)0);
            il.Emit(OpCodes.Ldarg_1);
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Ldfld, field);
            il.Emit(OpCodes.Callvirt, deep.MakeGenericMethod(field.FieldType));
            il.Emit(OpCodes.Stfld, field);
        }
        il.Emit(OpCodes.Ldarg_0);
        il.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<T, Copier, T>>();
    }

    /// <summary>
    /// Public fields and properties, and private fields marked as copied. Of hand-written properties only the engine's own:
    /// the game's may act on a component that is not created yet. Those that a file binds are copied one by one.
    /// </summary>
    static List<MemberInfo> MembersOf(Type type)
    {
        // The walk goes from derived to base, and the stack turns it round, so base members are
        // copied first. It stops before Component, whose own state, such as Created and Active,
        // must not come along.
        var levels = new Stack<Type>();
        for (var level = type; level is not null && level != typeof(Component); level = level.BaseType)
            levels.Push(level);
        var members = new List<MemberInfo>();
        foreach (var level in levels)
        {
            // Fields come before the properties of the same level, so that a setter runs with that
            // level's fields already copied.
            foreach (var field in level.GetFields(Own))
            {
                if (IsCopied(field))
                    members.Add(field);
            }
            if (level.Assembly != typeof(Component).Assembly)
                continue;
            foreach (var property in level.GetProperties(Own))
            {
                if (IsHandWritten(property) && IsOpen(property))
                    members.Add(property);
            }
        }
        return members;
    }

    static bool IsCopied(FieldInfo field)
    {
        // The mark is asked before the way. A marked Dictionary, whose way is Leave, is therefore
        // still copied, through Deep.
        if (field.IsDefined(typeof(CopiedAttribute)))
            return true;
        var way = CopyWays.Of(field.FieldType);
        if (way == CopyWay.Leave)
            return false;
        // A readonly field keeps what the constructor made. Listeners are the exception, as their
        // content is copied from one instance to the other and the field is not assigned.
        if (field.IsPublic)
            return way == CopyWay.Listeners || !field.IsInitOnly;
        if (!field.IsDefined(typeof(CompilerGeneratedAttribute)) || field.Name[0] != '<')
            return false;
        // A backing field named <Speed>k__BackingField leads to the property Speed.
        var property = field.DeclaringType!.GetProperty(field.Name[1..field.Name.IndexOf('>')], Own);
        if (property?.GetMethod is not { IsPublic: true })
            return false;
        // A hand-written engine property is left out here because MembersOf lists the property
        // itself, and its setter runs. A game's property of that kind has its backing field copied
        // directly, so its setter does not run.
        return way == CopyWay.Listeners || (IsOpen(property) && !(IsHandWritten(property) && field.DeclaringType.Assembly == typeof(Component).Assembly));
    }

    /// <summary>
    /// An override is turned down by the base definition test: the level that first declares the
    /// property lists it, and the virtual call reaches the override.
    /// </summary>
    static bool IsOpen(PropertyInfo property) =>
        property is { GetMethod.IsPublic: true, SetMethod.IsPublic: true } && property.GetIndexParameters().Length == 0
        && !property.IsDefined(typeof(DerivedAttribute)) && property.GetMethod.GetBaseDefinition() == property.GetMethod
        && CopyWays.Of(property.PropertyType) != CopyWay.Leave;

    /// <summary>Whether setting it may do more than keep the value.</summary>
    public static bool IsHandWritten(PropertyInfo property) => property.SetMethod?.IsDefined(typeof(CompilerGeneratedAttribute)) == false;

    /// <summary>
    /// Skipping visibility checks lets the emitted code touch private fields. The null return type
    /// means void.
    /// </summary>
    static DynamicMethod NewMethod(params Type[] takes) => new("Copy", null, takes, typeof(CopyCode).Module, skipVisibility: true);

    sealed class Code
    {
        readonly ILGenerator il;
        readonly LocalBuilder from, to;

        public Code(ILGenerator il, Type type)
        {
            this.il = il;
            (from, to) = (il.DeclareLocal(type), il.DeclareLocal(type));
            // Both arguments are cast once and kept in typed locals, so the code for each member
            // needs no cast of its own.
            il.Emit(OpCodes.Ldarg_0);
            il.Emit(OpCodes.Castclass, type);
            il.Emit(OpCodes.Stloc, from);
            il.Emit(OpCodes.Ldarg_1);
            il.Emit(OpCodes.Castclass, type);
            il.Emit(OpCodes.Stloc, to);
        }

        public void Copy(MemberInfo member)
        {
            var type = member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
            var way = CopyWays.Of(type);
            if (way == CopyWay.Listeners)
            {
                // Nothing is stored: the copy keeps its own listener object, and Copier fills it,
                // or does nothing when either side is null.
                il.Emit(OpCodes.Ldarg_2);
                Read(from, member);
                Read(to, member);
                il.Emit(OpCodes.Callvirt, listeners);
                return;
            }
            // The target must lie under the value for the store or setter call at the end.
            il.Emit(OpCodes.Ldloc, to);
            if (way == CopyWay.Share)
            {
                Read(from, member);
            }
            else
            {
                il.Emit(OpCodes.Ldarg_2);
                Read(from, member);
                // A marked member whose way is Leave also ends up at Deep.
                il.Emit(OpCodes.Callvirt, (way == CopyWay.Turn ? turn : deep).MakeGenericMethod(type));
            }
            if (member is FieldInfo target)
                il.Emit(OpCodes.Stfld, target);
            else
                il.Emit(OpCodes.Callvirt, ((PropertyInfo)member).SetMethod!);
        }

        public void End() => il.Emit(OpCodes.Ret);

        void Read(LocalBuilder place, MemberInfo member)
        {
            il.Emit(OpCodes.Ldloc, place);
            if (member is FieldInfo field)
                il.Emit(OpCodes.Ldfld, field);
            else
                il.Emit(OpCodes.Callvirt, ((PropertyInfo)member).GetMethod!);
        }
    }
}

/// <summary>A hand-written property of the game's that a file has bound, and that copies therefore take along.</summary>
sealed class CopyMember(PropertyInfo property)
{
    /// <summary>
    /// Built at the first copy. Copies are handed the same member list as their source, so copies
    /// of copies reuse this delegate.
    /// </summary>
    Action<Component, Component, Copier>? copy;

    public PropertyInfo Property => property;

    public void Copy(Component from, Component to, Copier copier) => (copy ??= CopyCode.Property(property))(from, to, copier);
}
