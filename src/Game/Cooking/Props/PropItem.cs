namespace Tobrellan.Game;

/// <summary>The button of a booster in a level.</summary>
public partial class PropItem : Component;
