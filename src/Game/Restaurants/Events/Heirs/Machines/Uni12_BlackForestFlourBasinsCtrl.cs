/*
 * Behaves exactly as FlourStation does, under a type of its own.
 */
namespace Tobrellan.Game;

public class Uni12_BlackForestFlourBasinsCtrl : FlourStation;
