namespace Tobrellan.Game;

/// <summary>The night market stall of Hong Kong.</summary>
public class NightSnackGameLogiManager : NightSnackKitchen;
