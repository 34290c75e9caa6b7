/*
 * Gives the values of a step's finishCondition, which says what ends the step.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum FinishCondition
{
    ClickWin = 1,
    ClickBtn = 2,
    AutoCloseWin = 3,
    DragSliderToMax = 4,
    ClickAreaOrGo = 5,
    WaitExternalTrigger = 6,
}
