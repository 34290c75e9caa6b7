namespace Tobrellan.Game;

/// <summary>What is poured in the later coffee houses.</summary>
public class Uni3_ContainerAnimCtrl : UniContainerAnimCtrl;
