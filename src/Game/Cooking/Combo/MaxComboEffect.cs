namespace Tobrellan.Game;

/// <summary>Pictures that shower across the screen.</summary>
public partial class MaxComboEffect : Component;
