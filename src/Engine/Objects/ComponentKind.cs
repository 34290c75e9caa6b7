using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>What the engine knows about a component class: its place in the order and the calls it overrides.</summary>
sealed class ComponentKind
{
    static readonly Dictionary<Type, ComponentKind> kinds = [];

    public readonly Type Type;
    public readonly int CreateOrder;
    public readonly int FirstFrameOrder;
    public readonly bool HasStep;
    public readonly bool HasFrame;
    public readonly bool HasLateFrame;
    public readonly bool HasInView;
    public readonly bool IsSorted;          // has a place in the draw order
    public readonly bool GroupsPictures;    // changes how all below it is drawn

    Action<Component, Component, Copier>? copy;

    ComponentKind(Type type)
    {
        Type = type;
        var order = type.GetCustomAttribute<OrderAttribute>(inherit: true);
        CreateOrder = order?.Create ?? 0;
        FirstFrameOrder = order?.FirstFrame ?? 0;
        HasStep = Overrides(nameof(Component.OnStep));
        HasFrame = Overrides(nameof(Component.OnFrame));
        HasLateFrame = Overrides(nameof(Component.OnLateFrame));
        HasInView = Overrides(nameof(Component.OnInView));
        IsSorted = type.IsAssignableTo(typeof(Sorted));
        GroupsPictures = type == typeof(Canvas) || type == typeof(Fader) || type.IsAssignableTo(typeof(Clip));
    }

    public static ComponentKind Of(Type type)
    {
        if (!kinds.TryGetValue(type, out var kind))
            kinds[type] = kind = new ComponentKind(type);
        return kind;
    }

    public Component New() => (Component)Activator.CreateInstance(Type, nonPublic: true)!;

    /// <summary>Takes over all members that a copy takes along.</summary>
    public void Copy(Component from, Component to, Copier copier) => (copy ??= CopyCode.Component(Type))(from, to, copier);

    bool Overrides(string method) =>
        Type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType != typeof(Component);
}
