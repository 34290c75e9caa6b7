namespace Tobrellan.Game;

/// <summary>A plate with several portions of the same.</summary>
public partial class CommonMultiplePlateManager : Component;
