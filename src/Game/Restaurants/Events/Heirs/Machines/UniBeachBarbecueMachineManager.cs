/*
 * Leaves all work to BeachBarbecueMachineManager, with no state of its own.
 */
namespace Tobrellan.Game;

public class UniBeachBarbecueMachineManager : BeachBarbecueMachineManager;
