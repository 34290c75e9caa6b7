/*
 * Decides whether the cross or the backdrop gives a message box's first answer.
 */
namespace Tobrellan.Game;

public enum EMessageBoxType
{
    ShowCloseBtn = 0,
    DontShowCloseBtn = 1,
}
