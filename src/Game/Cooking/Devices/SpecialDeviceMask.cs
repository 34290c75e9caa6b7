namespace Tobrellan.Game;

/// <summary>A picture over a device that changes with its level.</summary>
public partial class SpecialDeviceMask : Component
{
    public enum Type
    {
        Device = 0,
        Ingredient = 1,
    }
}
