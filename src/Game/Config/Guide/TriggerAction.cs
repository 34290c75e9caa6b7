/*
 * Gives the kinds of display a step can have; GetActionType falls back to None without an action.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum TriggerAction
{
    None = 0,
    Dialog = 1,
    BubbleDialog = 2,
    CircleClick = 3,
    Bubble = 4,
    Animation = 5,
    JumpScene = 6,
    LongPressTipsForBubble = 7,
    Slider = 8,
}
