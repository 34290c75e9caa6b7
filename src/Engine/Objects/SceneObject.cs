namespace Tobrellan.Engine;

/// <summary>A named place in a scene's tree. What it does is told by its components.</summary>
public sealed partial class SceneObject : Living
{
    internal readonly List<SceneObject> Children = [];
    internal readonly List<Component> Components = [];
    internal Scene? HomeScene;          // of roots; templates have none
    internal bool IsTemplate;
    string name;
    string tag = "";
    bool shown = true;

    public SceneObject(string name, SceneObject? parent = null)
    {
        this.name = name;
        if (parent.Live() is { } living)
            Attach(living, living.Children.Count);
        else
            Scenes.Active.Adopt(this);
        LifeCycle.Refresh(this);
    }

    // Templates and scenes in the making belong nowhere and are never shown.
    internal SceneObject(string name, bool template)
    {
        this.name = name;
        IsTemplate = template;
    }

    public string Name
    {
        get => name;
        set
        {
            if (Gone || name == value)
                return;
            if (ShownInTree)
                World.Forget(this);
            name = value;
            if (ShownInTree)
                World.Learn(this);
        }
    }

    public string Tag
    {
        get => tag;
        set
        {
            if (Gone || tag == value)
                return;
            if (ShownInTree)
                World.Forget(this);
            tag = value;
            if (ShownInTree)
                World.Learn(this);
        }
    }

    /// <summary>The object's own switch; <see cref="ShownInTree"/> also asks all its parents.</summary>
    public bool Shown
    {
        get => shown;
        set
        {
            if (shown == value || Gone)
                return;
            shown = value;
            LifeCycle.Refresh(this);
            Layout.Changed(this);
        }
    }

    public bool ShownInTree { get; internal set; }

    public SceneObject? Parent { get; private set; }

    public SceneObject Root
    {
        get
        {
            var root = this;
            while (root.Parent is { } parent)
                root = parent;
            return root;
        }
    }

    public Scene Scene => Root.HomeScene ?? Scenes.Nowhere;

    /// <summary>How many children it has; the indexer gives them in order.</summary>
    public int Count => Children.Count;

    public SceneObject this[int index] => Children[index];

    /// <summary>The place among its siblings, which is also the draw order.</summary>
    public int Index
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (Gone)
                return;
            var siblings = Siblings;
            var place = Math.Clamp(value, 0, siblings.Count - 1);
            if (siblings[place] == this)
                return;
            siblings.Remove(this);
            siblings.Insert(place, this);
            TreeChanged();
            Layout.Changed(this);
        }
    }

    /// <summary>The names from the root down, for messages.</summary>
    public string Path => Parent is null ? name : $"{Parent.Path}/{name}";

    List<SceneObject> Siblings => Parent?.Children ?? HomeScene?.Roots ?? [this];

    public void ToFront() => Index = int.MaxValue;

    public void ToBack() => Index = 0;

    /// <summary>Hangs the object under another one, or makes it a root of the active scene.</summary>
    public void SetParent(SceneObject? parent, bool keepWorld = false)
    {
        if (Gone || (parent is not null && (parent.Gone || parent == this || parent.IsBelow(this))))
            return;
        if (parent is null ? Parent is null : Parent == parent)
        {
            ToFront();
            return;
        }

        var place = keepWorld ? WorldPlace.Of(this) : default;
        Detach();
        if (parent is null)
            Scenes.Active.Adopt(this);
        else
            Attach(parent, parent.Children.Count);
        ParentChanged();
        if (keepWorld)
            place.PutBack(this);
        LifeCycle.Refresh(this);
    }

    public bool IsBelow(SceneObject other)
    {
        for (var above = Parent; above is not null; above = above.Parent)
        {
            if (ReferenceEquals(above, other))
                return true;
        }
        return false;
    }

    /// <summary>Keeps the object, as a root, when its scene goes.</summary>
    public void KeepAcrossScenes()
    {
        if (Gone)
            return;
        if (Parent is not null)
            SetParent(null, keepWorld: true);
        if (HomeScene == Scenes.Kept)
            return;
        HomeScene?.Roots.Remove(this);
        Scenes.Kept.Adopt(this);
        TreeChanged();
    }

    /// <summary>Destroys the object with all below it. It counts as null at once; OnHide and OnDestroy follow at the end of the frame.</summary>
    public void Destroy() => LifeCycle.Destroy(this);

    public override string ToString() => Path;

    internal void Attach(SceneObject parent, int place)
    {
        Parent = parent;
        HomeScene = null;
        parent.Children.Insert(place, this);
        TreeChanged();
        Layout.Changed(this);
    }

    internal void Detach()
    {
        Layout.Changed(this);
        if (Parent is not null)
            Parent.Children.Remove(this);
        else
            HomeScene?.Roots.Remove(this);
        Parent = null;
        HomeScene = null;
        TreeChanged();
    }

    // What caches the draw list or tree order compares this number.
    internal static int TreeVersion;

    static void TreeChanged() => TreeVersion++;
}
