namespace Tobrellan.Game;

/// <summary>A plate with all that lies on it. It knows which dish that is, and flies to the guest.</summary>
public partial class IngredientGroup : Component;
