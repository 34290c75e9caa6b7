/*
 * Follows MilkyTeaInTurnCtrl in everything and holds no state of its own.
 */
namespace Tobrellan.Game;

public class UniMilkyTeaInTurnCtrl : MilkyTeaInTurnCtrl;
