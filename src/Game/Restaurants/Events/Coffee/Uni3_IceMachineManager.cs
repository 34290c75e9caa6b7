namespace Tobrellan.Game;

/// <summary>The ice maker of the later coffee houses.</summary>
public class Uni3_IceMachineManager : UniIceMachineManager;
