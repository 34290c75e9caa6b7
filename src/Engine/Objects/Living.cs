using System.Runtime.CompilerServices;

namespace Tobrellan.Engine;

/// <summary>What can be destroyed: scene objects and their components. Once destroyed, it equals null.</summary>
public abstract class Living
{
    internal bool Gone;
    internal Living? Twin;      // its copy, while one is being made

    public static bool operator ==(Living? a, Living? b) =>
        ReferenceEquals(a, b) || (a is null ? b!.Gone : b is null && a.Gone);

    public static bool operator !=(Living? a, Living? b) => !(a == b);

    public override bool Equals(object? other) => ReferenceEquals(this, other) || (other is null && Gone);

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);
}

public static class LivingExtensions
{
    /// <summary>The thing itself, or null once it was destroyed. Needed before ?. and ??, which do not see destruction.</summary>
    public static T? Live<T>(this T? thing) where T : Living => thing is null || thing.Gone ? null : thing;
}
