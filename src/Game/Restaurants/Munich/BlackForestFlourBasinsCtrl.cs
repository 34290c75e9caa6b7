/*
 * Takes its whole behaviour from FlourStation and adds nothing to it.
 */
namespace Tobrellan.Game;

public class BlackForestFlourBasinsCtrl : FlourStation;
