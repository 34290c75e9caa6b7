/*
 * Sets up the shared festival map for this land: its touch lock, its counters and the lesson steps
 * that let the next level open.
 */
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

/// <summary>The land that players know as Sweet Valley.</summary>
public class CandyLandSceneManager : FestivalMapSceneManager
{
    public static bool vipAutoShowed;

    /// <summary>
    /// Null while the current scene manager is of another type.
    /// </summary>
    public static new CandyLandSceneManager? instance => ActivitySceneManager.instance as CandyLandSceneManager;

    protected override ref bool VipShown => ref vipAutoShowed;
    protected override string MoveLock => "CandyLandMoveLevel";
    protected override int[] StepsThatGoOn => [2655, 2656];
    protected override HiddenTopUI.HUDType[] Counters => [Diamond, Power];

    public void CheckMapVipBubbleRefresh() => MapVipBubble.Live()?.CheckRefresh();
}
