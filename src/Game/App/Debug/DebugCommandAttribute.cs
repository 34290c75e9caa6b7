namespace Tobrellan.Game;

/// <summary>
/// Gives a row in the developer panel to a public method or bool property, static or of a class with an <c>Instance</c>.
/// A method without parameters gets a tick; one with numbers or texts gets a field, in which blanks part them.
/// </summary>
[AttributeUsage(AttributeTargets.Method | AttributeTargets.Property)]
public sealed class DebugCommandAttribute(string words) : Attribute
{
    public string Words => words;

    /// <summary>When it is asked for, no other command runs.</summary>
    public bool Alone { get; set; }
}
