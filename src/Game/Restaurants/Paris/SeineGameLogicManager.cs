namespace Tobrellan.Game;

/// <summary>The riverboat of Paris.</summary>
public class SeineGameLogicManager : RiverKitchen;
