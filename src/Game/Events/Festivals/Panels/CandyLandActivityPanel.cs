/*
 * Gives the shared introduction panel its own type for this land.
 */
namespace Tobrellan.Game;

public sealed class CandyLandActivityPanel : ActivityMapIntroducePanel;
