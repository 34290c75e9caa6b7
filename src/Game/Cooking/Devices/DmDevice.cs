namespace Tobrellan.Game;

/// <summary>Marks a device or an ingredient, and shows it as the player's level has it.</summary>
public partial class DmDevice : Component
{
    public enum Type
    {
        Device = 0,
        Ingredient = 1,
    }
}
