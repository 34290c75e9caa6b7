/*
 * Turns the texts by which content files point at objects and operations into the objects,
 * components and bindings themselves. ReadObject and Listener share Target, which looks among
 * objects that exist already, so both need the tree to be built first. What cannot be found or
 * read is thrown as a FormatException.
 */
namespace Tobrellan.Engine;

sealed partial class Builder
{
    /// <summary>"@path" in this file, else a template's path. The wanted type picks the object or its component.</summary>
    object? ReadObject(Type type, string text, Component owner, Scope scope)
    {
        if (text == "")
            return null;
        var target = text[0] == '@' ? Target(text[1..], owner, scope) : Templates.Load(text) ?? throw new FormatException($"there is no template \"{text}\"");
        // Whoever wants a SceneObject gets the object itself; for a component type the object is
        // asked for its component.
        if (type.IsInstanceOfType(target))
            return target;
        return target.Get(type) ?? throw new FormatException($"{target.Path} has no {type.Name}");
    }

    static SceneObject Target(string path, Component owner, Scope scope)
    {
        // "/Panel/Title" counts from the root of the scope, "Panel/Title" from the object that
        // bears the owner.
        var start = path.StartsWith('/') ? scope.Root : owner.Object;
        return start.Child(path.TrimStart('/')) ?? throw new FormatException($"there is no \"{path}\" below {start.Path}");
    }

    /// <summary>"onClick" means the signal onClick or Click. Null when it is no signal but an ordinary member.</summary>
    static Member? SignalOf(Type type, string name)
    {
        if (!name.StartsWith("on", StringComparison.Ordinal) || name.Length < 3)
            return null;
        // The exact name goes first, then the one without "on".
        var member = Member.Of(type, name) ?? Member.Of(type, name[2..]);
        return member?.Type.IsAssignableTo(typeof(IBindable)) == true ? member : null;
    }

    /// <summary>"@path.Operation" or "@path.Operation(3)".</summary>
    Binding Listener(string text, Component owner, Scope scope)
    {
        var bracket = text.IndexOf('(');
        var call = bracket < 0 ? text : text[..bracket];
        var dot = call.LastIndexOf('.');
        if (!text.StartsWith('@') || dot < 0 || (bracket >= 0 && text[^1] != ')'))
            throw new FormatException($"\"{text}\" should be @path.Operation or @path.Operation(value)");

        var target = Target(call[1..dot], owner, scope);
        var operation = call[(dot + 1)..];
        var value = bracket < 0 ? "" : text[(bracket + 1)..^1].Trim();
        // The object's own count too: "@Panel.Destroy", "@Panel.Shown(false)".
        var bearer = target.Components.Find(component => Operations.Has(component, operation)) ?? (Living)target;
        // No component had the operation, so the bearer is the object here and only its setters
        // are tried.
        if (!Operations.Has(bearer, operation))
            operation = "set_" + operation;
        if (!Operations.Has(bearer, operation))
            throw new FormatException($"nothing on {target.Path} has an operation \"{operation[4..]}\"");
        if (value == "")
            return new Binding(bearer, operation);
        if (Operations.Takes(bearer, operation) is not { } type)
            throw new FormatException($"{operation} takes no value");
        return new Binding(bearer, operation, ReadText(type, value, owner, scope));
    }
}
