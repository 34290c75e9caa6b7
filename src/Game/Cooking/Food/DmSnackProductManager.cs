/*
 * A component that takes all its behaviour from DmProductManager and adds nothing.
 */
namespace Tobrellan.Game;

public class DmSnackProductManager : DmProductManager;
