namespace Tobrellan.Engine;

/// <summary>
/// On a private field: copies of the object take its value along, as they do with public ones.
/// On a class: each copy gets its own instance instead of sharing one.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class CopiedAttribute : Attribute;
