namespace Tobrellan.Game;

/// <summary>Where the ingredient of a slot may go.</summary>
public partial class DmIngredient : Component;
