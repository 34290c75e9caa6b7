namespace Tobrellan.Game;

/// <summary>The night snacks of Blossom Street and Lantern Harbour.</summary>
public class UniNightSnackGameLogicManager : NightSnackKitchen;
