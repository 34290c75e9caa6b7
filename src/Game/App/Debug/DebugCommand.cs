/*
 * Turns marked members into commands that can be listed and run by reflection. All scans the
 * assembly for the attribute, the properties describe a command to its caller, and Run sets a
 * property or parses text into arguments for a method. Both reading and running go through Owner,
 * which supplies the instance for members that are not static.
 */
using System.Globalization;
using System.Reflection;

namespace Tobrellan.Game;

/// <summary>A member that carries <see cref="DebugCommandAttribute"/>.</summary>
public sealed class DebugCommand(MemberInfo member, DebugCommandAttribute mark)
{
    /// <summary>
    /// DeclaredOnly keeps an inherited command from being listed again for each subclass.
    /// </summary>
    const BindingFlags Any = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;

    public string Name => member.Name;
    public string Words => mark.Words;
    public bool Alone => mark.Alone;
    public bool TakesText => member is MethodInfo method && method.GetParameters().Length > 0;
    public bool IsOn => member is PropertyInfo property && property.GetValue(Owner) is true;

    /// <summary>
    /// Static members need no target. For others the class must have a public static Instance;
    /// FlattenHierarchy also finds one declared in a base class.
    /// </summary>
    object? Owner => member is MethodInfo { IsStatic: true } or PropertyInfo { GetMethod.IsStatic: true }
        ? null
        : member.DeclaringType!.GetProperty("Instance", BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy)?.GetValue(null);

    /// <summary>The panel's own come first.</summary>
    public static List<DebugCommand> All() =>
    [
        .. from type in typeof(DebugCommand).Assembly.GetTypes()
           orderby type != typeof(DebugDlalog), type.Name
           from found in type.GetMembers(Any)
           let attribute = found.GetCustomAttribute<DebugCommandAttribute>()
           where attribute is not null
           select new DebugCommand(found, attribute),
    ];

    /// <summary>False, and nothing done, when the text is not what the command takes.</summary>
    public bool Run(string text, bool isTicked)
    {
        // A property takes the tick and ignores the text; a method does the reverse.
        if (member is PropertyInfo property)
        {
            property.SetValue(Owner, isTicked);
            return true;
        }
        var method = (MethodInfo)member;
        // Extra blanks leave no empty words, so they do not shift the arguments. It also means
        // that a text argument cannot contain a blank.
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        // Past the last word ElementAtOrDefault gives null, and Read falls back to the default.
        // For AddProp "7" gives 7 and 1, while "7 x" and "7 2 3" are refused.
        var values = method.GetParameters().Select((parameter, place) => Read(words.ElementAtOrDefault(place), parameter)).ToArray();
        if (words.Length > values.Length || values.Contains(null))
            return false;
        method.Invoke(Owner, values);
        return true;
    }

    static object? Read(string? word, ParameterInfo parameter)
    {
        // Null tells Run that the argument is unusable, so a parameter without a default is
        // required.
        if (word is null)
            return parameter.HasDefaultValue ? parameter.DefaultValue : null;
        if (parameter.ParameterType == typeof(int))
            return int.TryParse(word, out var whole) ? whole : null;
        if (parameter.ParameterType == typeof(float))
            return float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : null;
        // Other types get the word as it is, so parameters must be int, float or string.
        return word;
    }
}
