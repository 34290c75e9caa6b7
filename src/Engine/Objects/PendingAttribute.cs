namespace Tobrellan.Engine;

/// <summary>Marks a stand-in: the right name with a neutral answer until the real thing is there.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class PendingAttribute : Attribute;
