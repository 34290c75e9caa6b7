namespace Tobrellan.Game;

/// <summary>A piece of food: how it looks while it is raw, cooks, is done and burns.</summary>
public partial class DmProduct : Component;
