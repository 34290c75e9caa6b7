namespace Tobrellan.Game;

/// <summary>The kettle over the fire: its ladle fills one bowl after another, and rests in the soup.</summary>
public class SturgeonSoupManager : ProductInTurnMachineManager;
