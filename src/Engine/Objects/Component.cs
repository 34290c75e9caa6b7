namespace Tobrellan.Engine;

/// <summary>A piece of behaviour on a scene object.</summary>
public abstract partial class Component : Living
{
    internal readonly ComponentKind Kind;
    internal bool Created;
    internal bool Active;       // between OnShow and OnHide
    internal bool Started;      // OnFirstFrame ran
    internal List<CopyMember>? FileBound;
    internal bool InView;       // OnInView said so last
    bool enabled = true;

    protected Component() => Kind = ComponentKind.Of(GetType());

    /// <summary>The scene object that carries this component.</summary>
    public SceneObject Object { get; internal set; } = null!;

    /// <summary>Off: no per-frame methods and no input. Pictures are not drawn; all else goes on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value || Gone)
                return;
            enabled = value;
            OnEnabledChanged();
            if (value)
                LifeCycle.Activate(this);
            else
                LifeCycle.Deactivate(this, hidden: false);
        }
    }

    /// <summary>Shown in the tree and enabled.</summary>
    public bool IsActive => Active;

    public string Name => Object.Name;

    /// <summary>Once, inside the call that adds, copies or first shows the object.</summary>
    public virtual void OnCreate() { }

    /// <summary>When the component becomes shown in the tree and enabled.</summary>
    public virtual void OnShow() { }

    public virtual void OnHide() { }

    /// <summary>Once, before the first of the per-frame methods.</summary>
    public virtual void OnFirstFrame() { }

    /// <summary>Every 0.02 s of game time.</summary>
    public virtual void OnStep() { }

    public virtual void OnFrame() { }

    /// <summary>Every frame, after the tweens.</summary>
    public virtual void OnLateFrame() { }

    /// <summary>The object's picture came into the first camera's view, or left the last one's.</summary>
    public virtual void OnInView(bool inView) { }

    public virtual void OnDestroy() { }

    public virtual void OnAppPause(bool paused) { }

    public virtual void OnAppFocus(bool focused) { }

    public virtual void OnQuit() { }

    protected virtual void OnEnabledChanged() { }

    public T? Get<T>() where T : class => Object.Get<T>();

    public SceneObject? Child(string path) => Object.Child(path);

    /// <summary>Removes this component at once; OnHide and OnDestroy follow at the end of the frame.</summary>
    public void Destroy() => LifeCycle.Destroy(this);

    public override string ToString() => $"{GetType().Name} on {Object?.Path}";
}
