namespace Tobrellan.Engine;

// For builders whose own files hold pieces of templates.
public static partial class Templates
{
    /// <summary>The component class that files mean by a name; null when there is none.</summary>
    public static Type? ComponentClass(string name) => ClassNames.Component(name, out _);

    /// <summary>
    /// Gives an object of a template what stands inside a node. A component that it has already is only set. What is wrong goes to the log.
    /// </summary>
    /// <param name="root">Where references that begin with a slash start.</param>
    /// <param name="file">For messages.</param>
    public static void Furnish(SceneObject thing, SceneObject root, string node, string file)
    {
        var builder = new Builder();
        builder.Furnish(thing, root, new(file, file, Element.Parse(node), null, 0));
        foreach (var error in builder.Errors)
            Log.Error(error.ToString());
    }
}
