namespace Tobrellan.Engine;

public sealed partial class SceneObject
{
    /// <summary>The first component of this class, base class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in Components)
        {
            if (component is T match)
                return match;
        }
        return null;
    }

    public Component? Get(Type type)
    {
        foreach (var component in Components)
        {
            if (type.IsInstanceOfType(component))
                return component;
        }
        return null;
    }

    /// <summary>All components of this object that fit, in their order.</summary>
    public void GetAll<T>(List<T> list) where T : class
    {
        foreach (var component in Components)
        {
            if (component is T match)
                list.Add(match);
        }
    }

    /// <summary>The nearest match, starting with this object and going up.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var place = this; place is not null; place = place.Parent)
        {
            if (place.Get<T>() is { } match)
                return match;
        }
        return null;
    }

    /// <summary>The first match, starting with this object, depth first.</summary>
    public T? GetBelow<T>(bool hidden = false) where T : class
    {
        if (!hidden && !shown)
            return null;
        if (Get<T>() is { } match)
            return match;
        foreach (var child in Children)
        {
            if (child.GetBelow<T>(hidden) is { } below)
                return below;
        }
        return null;
    }

    /// <summary>Adds every match to the list: this object first, then depth first.</summary>
    public void AllBelow<T>(List<T> list, bool hidden = false) where T : class
    {
        if (!hidden && !shown)
            return;
        GetAll(list);
        foreach (var child in Children)
            child.AllBelow(list, hidden);
    }

    /// <summary>The child at a path such as "BG/CloseBtn", hidden ones included.</summary>
    public SceneObject? Child(string path)
    {
        var place = this;
        var rest = path.AsSpan().TrimEnd('/');
        while (rest.Length > 0)
        {
            var slash = rest.IndexOf('/');
            var step = slash < 0 ? rest : rest[..slash];
            rest = slash < 0 ? default : rest[(slash + 1)..];
            place = step is ".." ? place.Parent : place.DirectChild(step);
            if (place is null)
                return null;
        }
        return place;
    }

    /// <summary>The first object of this name anywhere below, depth first, hidden ones included.</summary>
    public SceneObject? Below(string name)
    {
        foreach (var child in Children)
        {
            if (child.name == name)
                return child;
            if (child.Below(name) is { } match)
                return match;
        }
        return null;
    }

    SceneObject? DirectChild(ReadOnlySpan<char> wanted)
    {
        foreach (var child in Children)
        {
            if (wanted.SequenceEqual(child.name))
                return child;
        }
        return null;
    }

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    internal Component Add(Component component)
    {
        component.Object = this;
        if (Gone)
        {
            component.Gone = true;
            return component;
        }
        Components.Add(component);
        TreeChanged();
        if (component is Box box)
            TakeBox(box);
        if (ShownInTree)
            LifeCycle.Begin(component);
        return component;
    }
}
