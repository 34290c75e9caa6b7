/*
 * Finds instance methods by name through reflection and calls them on a given object. Each public
 * method asks Find for the Operation of the object's class and that name, which is worked out once
 * and then kept. An Operation holds up to two methods, one without and one with an argument, and
 * each Call picks between them. False means that nothing could be called; what the called method
 * throws is not caught here.
 */
using System.Globalization;
using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>
/// Calls operations by name, whatever their visibility: what files bind, what clips raise, what waits for its time.
/// Overrides run. An operation takes no argument or one.
/// </summary>
static class Operations
{
    /// <summary>
    /// Names that a class lacks are kept too, so they are searched for only once.
    /// </summary>
    static readonly Dictionary<(Type, string), Operation> known = [];

    public static bool Has(object target, string name) => Find(target.GetType(), name).Any;

    /// <summary>The type of its argument; null when it takes none.</summary>
    public static Type? Takes(object target, string name) => Find(target.GetType(), name).Argument;

    /// <summary>Calls it; false when the object has no such operation.</summary>
    public static bool Call(object target, string name) => Find(target.GetType(), name).Call(target);

    /// <summary>With one argument. An operation that takes none is called without it.</summary>
    public static bool Call(object target, string name, object? value) => Find(target.GetType(), name).Call(target, value);

    static Operation Find(Type type, string name)
    {
        if (!known.TryGetValue((type, name), out var operation))
            known[(type, name)] = operation = new Operation(type, name);
        return operation;
    }

    sealed class Operation
    {
        readonly MethodInvoker? plain;
        readonly MethodInvoker? taking;
        readonly Type? takes;
        /// <summary>
        /// The argument's default value, or Missing.Value when it has none, since null can be a
        /// real default.
        /// </summary>
        readonly object? standard;

        public Operation(Type type, string name)
        {
            const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
            // Goes from the object's class up to its bases, so the most derived method wins. Each
            // level is asked for its own methods because a derived class does not list private
            // ones of its bases.
            for (var level = type; level is not null && (plain is null || taking is null); level = level.BaseType)
            {
                foreach (var method in level.GetMethods(Own))
                {
                    // Generic methods cannot be invoked without type arguments.
                    if (method.Name != name || method.IsGenericMethodDefinition)
                        continue;
                    var takesWhat = method.GetParameters();
                    if (takesWhat.Length == 0)
                    {
                        plain ??= MethodInvoker.Create(method);
                    }
                    else if (takesWhat.Length == 1 && taking is null)
                    {
                        // The first one found is kept; overloads with one argument are not told
                        // apart by type.
                        taking = MethodInvoker.Create(method);
                        takes = takesWhat[0].ParameterType;
                        standard = takesWhat[0].HasDefaultValue ? takesWhat[0].DefaultValue : Missing.Value;
                    }
                }
            }
        }

        public Type? Argument => takes;

        public bool Any => plain is not null || taking is not null;

        public bool Call(object target)
        {
            if (plain is not null)
                plain.Invoke(target);
            else if (taking is not null && standard != Missing.Value)
                taking.Invoke(target, standard);
            else
                return false;
            return true;
        }

        public bool Call(object target, object? value)
        {
            // A value that does not fit is dropped and the plain method runs instead, if there is
            // one.
            if (taking is not null && Fits(ref value))
                taking.Invoke(target, value);
            else if (plain is not null)
                plain.Invoke(target);
            else
                return false;
            return true;
        }

        // Files hold every argument as text.
        bool Fits(ref object? value)
        {
            // Null fits classes, interfaces and nullable value types, but not a plain int.
            if (value is null)
                return !takes!.IsValueType || Nullable.GetUnderlyingType(takes) is not null;
            if (takes!.IsInstanceOfType(value))
                return true;
            try
            {
                // The invariant culture reads "1.5" as the same float on every machine. Enums take
                // a name or a number.
                value = takes.IsEnum
                    ? value is string text ? Enum.Parse(takes, text) : Enum.ToObject(takes, value)
                    : Convert.ChangeType(value, takes, CultureInfo.InvariantCulture);
                return true;
            }
            catch (Exception error) when (error is InvalidCastException or FormatException or OverflowException or ArgumentException)
            {
                // "abc" for an int or "300" for a byte ends here: it does not fit, and value is
                // unchanged.
                return false;
            }
        }
    }
}
