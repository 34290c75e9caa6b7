namespace Tobrellan.Game;

/// <summary>A belt between two fixed points of the scene.</summary>
public sealed class ServeConveyorBeltCtr : ContainerGroupCtr;
