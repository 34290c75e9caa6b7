namespace Tobrellan.Game;

/// <summary>The house with the Russian stove.</summary>
public class RussianLunchGameLogicManager : LunchKitchen;
