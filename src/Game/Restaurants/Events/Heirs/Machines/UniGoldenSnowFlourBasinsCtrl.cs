/*
 * Adds only a distinct type to FlourStation, no fields or overrides.
 */
namespace Tobrellan.Game;

public class UniGoldenSnowFlourBasinsCtrl : FlourStation;
