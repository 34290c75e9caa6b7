namespace Tobrellan.Game;

/// <summary>Counts the biscuits of the later coffee houses.</summary>
public class Uni3_BoxMachineManager : UniBoxMachineManager;
