namespace Tobrellan.Engine;

/// <summary>
/// On a property that only shows other members in another way, or that acts when it is set: files may set it, copies leave it out.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class DerivedAttribute : Attribute;
