namespace Tobrellan.Game;

/// <summary>Marks a number that names a drawing layer.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class SortingLayerAttribute : Attribute;
