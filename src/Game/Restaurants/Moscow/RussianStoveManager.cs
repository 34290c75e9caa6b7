namespace Tobrellan.Game;

/// <summary>The stove of Moscow.</summary>
public class RussianStoveManager : WoodStove;
