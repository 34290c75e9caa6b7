namespace Tobrellan.Game;

/// <summary>The drink machine of the later coffee houses.</summary>
public class Uni3_CoffeeMachineManager : UniCoffeeMachineManager;
