namespace Tobrellan.Engine;

/// <summary>Copies a subtree: first all objects and components, then their members, with references turned to the copies.</summary>
sealed class Copier
{
    static readonly Stack<Copier> spares = [];

    readonly List<(Living Source, Living? Before)> made = [];
    readonly Dictionary<object, object> parts = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Run(SceneObject source)
    {
        var copier = spares.Count > 0 ? spares.Pop() : new Copier();
        try
        {
            var copy = copier.Make(source);
            copier.Fill();
            return copy;
        }
        finally
        {
            copier.Forget();
            spares.Push(copier);
        }
    }

    /// <summary>The copy of something in the subtree; anything outside stays what it is.</summary>
    public T? Of<T>(T? thing) where T : class => thing is Living { Twin: T twin } ? twin : thing;

    /// <summary>A list, a record or a struct with all that it holds.</summary>
    public T Deep<T>(T value) => ValueCopier<T>.Copy(value, this);

    /// <summary>What files have bound comes along.</summary>
    public void Listeners(IBindable? from, IBindable? to)
    {
        if (from is not null && to is not null)
            from.CopyBound(to, this);
    }

    /// <summary>Shared parts stay shared within the copy, and circles end.</summary>
    public bool Known<T>(T part, out T copy) where T : class
    {
        var known = parts.TryGetValue(part, out var found);
        copy = known ? (T)found! : null!;
        return known;
    }

    public void Remember(object part, object copy) => parts[part] = copy;

    SceneObject Make(SceneObject source)
    {
        var copy = source.Shell();
        Pair(source, copy);
        foreach (var component in source.Components)
        {
            var twin = component.Kind.New();
            copy.TakeTwin(twin);
            Pair(component, twin);
        }
        foreach (var child in source.Children)
            copy.TakeTwin(Make(child));
        return copy;
    }

    void Pair(Living source, Living twin)
    {
        made.Add((source, source.Twin));
        source.Twin = twin;
    }

    void Fill()
    {
        foreach (var (source, _) in made)
        {
            if (source is not Component component)
                continue;
            var twin = (Component)source.Twin!;
            try
            {
                component.Kind.Copy(component, twin, this);
                if (component.FileBound is { } members)
                    CopyFileBound(members, component, twin);
                if (!component.Enabled)
                    twin.Enabled = false;
            }
            catch (Exception error)
            {
                Guard.Report(error, component);
            }
        }
    }

    void CopyFileBound(List<CopyMember> members, Component from, Component to)
    {
        to.FileBound = members;
        foreach (var member in members)
            member.Copy(from, to, this);
    }

    // A setter may have copied a part of the same subtree meanwhile, so the older twins come back.
    void Forget()
    {
        for (var i = made.Count - 1; i >= 0; i--)
            made[i].Source.Twin = made[i].Before;
        made.Clear();
        parts.Clear();
    }
}
