/*
 * Does what BeachBarbecueStoveManager does; nothing is added or overridden here.
 */
namespace Tobrellan.Game;

public class UniBeachBarbecueStoveManager : BeachBarbecueStoveManager;
