/*
 * Gets its whole behaviour from RouladePot and declares no members.
 */
namespace Tobrellan.Game;

public class UniBlackForestSingleRoladenPotCtrl : RouladePot;
