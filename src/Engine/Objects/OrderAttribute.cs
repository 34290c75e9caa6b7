namespace Tobrellan.Engine;

/// <summary>Moves a component class before (negative) or behind others when objects are created and when first frames run.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute : Attribute
{
    public int Create { get; set; }
    public int FirstFrame { get; set; }
}
