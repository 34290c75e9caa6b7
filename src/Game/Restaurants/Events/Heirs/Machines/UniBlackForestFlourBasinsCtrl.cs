/*
 * Shares its whole behaviour with the other heirs of FlourStation shown here.
 */
namespace Tobrellan.Game;

public class UniBlackForestFlourBasinsCtrl : FlourStation;
