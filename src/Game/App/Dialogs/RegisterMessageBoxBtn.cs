/*
 * Takes the actions for a message box's two answers and wires them.
 */
namespace Tobrellan.Game;

public delegate void RegisterMessageBoxBtn(Action btnF, Action btnS);
