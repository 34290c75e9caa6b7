namespace Tobrellan.Game;

/// <summary>The Russian lunch of Maple Woods.</summary>
public class UniRussianLunchGameLogicManager : LunchKitchen;
