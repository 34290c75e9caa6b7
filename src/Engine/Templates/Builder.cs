/*
 * Template, Scene and Furnish are the ways in. Each opens a scope for its file, walks the elements
 * through Inside, which leads to Node, Use and AddComponent and back to itself for children, and
 * ends with Bind. On the way the lists unbound, unsized and uses gather what Bind needs. Bind does
 * not empty them, so a builder serves one such call; a second would bind the first one's
 * components again. Most mistakes in a file go to Errors while the build goes on.
 */
namespace Tobrellan.Engine;

/// <summary>
/// Builds the objects that a content file describes. First all objects with their components are made, then what files bind
/// is set: so a reference may point forward.
/// </summary>
sealed partial class Builder
{
    /// <summary>
    /// The first file has depth 0 and each &lt;use&gt; adds one. A scope at depth 33 may use
    /// nothing more, which ends a file that uses itself.
    /// </summary>
    const int DeepestUse = 32;
    const string Kind = "as";

    /// <summary>
    /// Each component keeps the scope its element was written in, because the values for its texts
    /// come from there.
    /// </summary>
    readonly List<(Component Component, Element Element, Scope Scope)> unbound = [];
    readonly HashSet<SceneObject> unsized = [];
    /// <summary>
    /// The scope of a used file, with the line and file to blame when something given to it finds
    /// no place.
    /// </summary>
    readonly List<(Scope Used, int Line, string File)> uses = [];

    public readonly List<TemplateError> Errors = [];

    /// <summary>The files that went in.</summary>
    public readonly List<ContentFile> Files = [];

    /// <summary>A template from its file; null when there is nothing in it.</summary>
    public SceneObject? Template(ContentFile file, Dictionary<string, string> values, string name)
    {
        var top = new SceneObject(name, template: true);
        var scope = Open(file, values, 0, name);
        // A damaged file builds nothing; Open has noted its error already.
        if (file.Damage is null)
            Top(file.Root, scope, top);
        if (top.Count == 0)
            return null;
        var root = top[0];
        root.Detach();
        // Marked only after the build, since AddComponent takes a template for the holder above
        // all nodes and refuses to put components on it.
        root.IsTemplate = true;
        uses.Add((scope, file.Root.Line, file.Name));
        Bind();
        return root;
    }

    /// <summary>A scene's objects, all below one that only holds them together.</summary>
    public SceneObject? Scene(ContentFile file, Dictionary<string, string> values, string name)
    {
        var top = new SceneObject(name, template: true);
        var scope = Open(file, values, 0, name);
        // With a <scene> root, paths that start with "/" count from the holder. With a single node
        // on top, Node or Use may set Root to that object instead.
        scope.Root = top;
        if (file.Damage is not null)
            return null;
        if (file.Root.Name == "scene")
        {
            foreach (var element in file.Root.Children)
                Inside(element, scope, top);
        }
        else
        {
            Top(file.Root, scope, top);
        }
        uses.Add((scope, file.Root.Line, file.Name));
        Bind();
        return top;
    }

    /// <summary>Adds to an object that code has built.</summary>
    public void Furnish(SceneObject thing, SceneObject root, ContentFile file)
    {
        var scope = Open(file, [], 0, thing.Name);
        scope.Root = root;
        foreach (var element in file.Root.Children)
        {
            // A component that code has already added is set up further and not doubled. No test
            // for damage is needed, as the root of a damaged file has no children.
            if (element.Name is not ("node" or "use") && ClassNames.Component(element.Name, out _) is { } type)
                unbound.Add((thing.Get(type) ?? thing.Add(type), element, scope));
            else
                Inside(element, scope, thing);
        }
        Bind();
    }

    void Top(Element element, Scope scope, SceneObject above)
    {
        if (element.Name is "node" or "use")
            Inside(element, scope, above);
        else
            Report(scope, element.Line, $"a template starts with <node> or <use>, not with <{element.Name}>");
    }

    Scope Open(ContentFile file, Dictionary<string, string> values, int depth, string name)
    {
        Files.Add(file);
        if (file.Damage is { } damage)
            Errors.Add(damage);
        var scope = new Scope(file, values) { Depth = depth, Name = name };
        // Defaults are gathered before anything is built, so a text may use one that stands
        // further down. Only those directly below the root count.
        foreach (var element in file.Root.Children)
        {
            if (element.Name != "default")
                continue;
            foreach (var entry in element.Entries)
                scope.Default(entry.Name, entry.Value);
        }
        return scope;
    }

    void Inside(Element element, Scope scope, SceneObject above)
    {
        switch (element.Name)
        {
            case "node":
                Node(element, scope, above);
                break;
            case "use":
                Use(element, scope, above);
                break;
            case "slot":
                scope.SlotSeen = true;
                if (scope.Filling is { } filling)
                {
                    // The filling was written in the file that has the <use>, so its texts are
                    // filled from that file's scope and not from this one. Each further slot
                    // builds it once more.
                    foreach (var inner in filling.Elements)
                        Inside(inner, filling.Scope, above);
                }
                break;
            case "default":
                break;
            default:
                AddComponent(element, scope, above);
                break;
        }
    }

    void Node(Element element, Scope scope, SceneObject above)
    {
        // The top object is called after its file and becomes the start for "/" paths; others are
        // "node" until a "name" entry says otherwise.
        var isTop = ReferenceEquals(element, scope.Top);
        var node = new SceneObject(isTop ? scope.Name : "node", template: false);
        above.TakeTwin(node);
        if (isTop)
            scope.Root = node;
        Place(node, element, scope);
        foreach (var inner in element.Children)
            Inside(inner, scope, node);
    }

    void Use(Element element, Scope scope, SceneObject above)
    {
        var path = element["file"] is { } given ? Text(scope, element.Line, given) : "";
        if (scope.Depth > DeepestUse)
        {
            Report(scope, element.Line, $"{path} uses itself");
            return;
        }
        var source = Templates.Resolve(path);
        // A template made in C# has no file to walk, so the finished one is loaded and copied.
        if (source?.Builder is not null && Templates.Load(path) is { } made)
        {
            var copy = Copier.Run(made);
            above.TakeTwin(copy);
            Place(copy, element, scope);
            return;
        }
        if (source is not { File: { } file })
        {
            Report(scope, element.Line, path == "" ? "<use> needs file=\"...\"" : $"there is no template \"{path}\"");
            return;
        }

        var values = source.Value.Values;
        // Attributes override the values that came with the path. They are filled in the outer
        // scope, so size="$size" hands the user's own value on. Placing names go in too, which is
        // why CheckUse passes over them.
        foreach (var (name, value, line) in element.Entries)
        {
            if (name != "file")
                values[name] = Text(scope, line, value);
        }
        var inner = Open(file, values, scope.Depth + 1, path[(path.LastIndexOf('/') + 1)..]);
        if (element.Children.Count > 0)
            inner.Filling = (element.Children, scope);
        // Top may only report an error and add nothing. The count from before tells, and is also
        // the index of the new object.
        var before = above.Count;
        Top(file.Root, inner, above);
        if (above.Count > before)
        {
            var node = above[before];
            if (ReferenceEquals(element, scope.Top))
                scope.Root = node;
            // The used file has placed its own root by now, so what the <use> says comes later and
            // wins.
            Place(node, element, scope);
        }
        uses.Add((inner, element.Line, scope.File));
    }

    /// <summary>What a file was given must have a place in it.</summary>
    void CheckUse(Scope used, int line, string file)
    {
        foreach (var name in used.Unread)
        {
            if (!IsPlacing(name))
                Errors.Add(new TemplateError(file, line, $"{used.File} does not ask for \"{name}\""));
        }
        if (used.Filling is not null && !used.SlotSeen)
            Errors.Add(new TemplateError(file, line, $"{used.File} has no slot for what stands inside"));
    }

    void AddComponent(Element element, Scope scope, SceneObject node)
    {
        if (node.IsTemplate)
        {
            Report(scope, element.Line, $"<{element.Name}> stands outside a node");
            return;
        }
        if (ClassOf(element, scope, out var problem) is not { } type)
        {
            Report(scope, element.Line, problem);
            return;
        }
        try
        {
            // <Box> stands for the node's one box, which a graphic or an attribute may have made
            // already.
            if (type == typeof(Box))
            {
                unbound.Add((BoxOf(node), element, scope));
                return;
            }
            if (type.IsAssignableTo(typeof(Graphic)))
                BoxOf(node);
            var component = ComponentKind.Of(type).New();
            node.TakeTwin(component);
            unbound.Add((component, element, scope));
        }
        catch (Exception error)
        {
            Report(scope, element.Line, $"<{element.Name}> cannot be made: {Reason(error)}");
        }
    }

    // One file may serve a whole family: <Panel as="$class" /> makes the class that it is given, if that is a Panel.
    Type? ClassOf(Element element, Scope scope, out string problem)
    {
        var type = ClassNames.Component(element.Name, out problem);
        if (type is null || element[Kind] is not { } given)
            return type;
        var own = ClassNames.Component(Text(scope, element.Line, given), out problem);
        // Either no class was found, and the problem is set, or it is the element's class or one
        // derived from it.
        if (own is null || own.IsAssignableTo(type))
            return own;
        problem = $"{own.Name} is no {type.Name}";
        return null;
    }

    void Bind()
    {
        // The order matters: a picture's sprite must be set before TakeNativeSize can read its
        // size. Uses are checked last because Fill gets the scopes too, and a value may be asked
        // for until then.
        foreach (var (component, element, scope) in unbound)
            Fill(component, component, element, scope);
        foreach (var (component, element, scope) in unbound)
            CheckFirstClip(component, element, scope);
        foreach (var node in unsized)
            TakeNativeSize(node);
        foreach (var (used, line, file) in uses)
            CheckUse(used, line, file);
    }

    string Text(Scope scope, int line, string text) =>
        scope.Fill(text, name => Report(scope, line, $"nothing was given for \"${name}\""));

    void Report(Scope scope, int line, string text) => Errors.Add(new TemplateError(scope.File, line, text));

    /// <summary>
    /// Reflection wraps what a constructor throws, and only the inner message tells the author
    /// anything.
    /// </summary>
    static string Reason(Exception error) => (error.InnerException ?? error).Message;
}
