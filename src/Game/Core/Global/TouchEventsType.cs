/*
 * Tells apart the kinds of touch events that callers lock or release through TouchEventsManager.
 */
namespace Tobrellan.Game;

public enum TouchEventsType
{
    None = 0,
    OpenTutorial = 1,
    WarnningDialog = 2,
    JumpScene = 3,
    OpenPanel = 4,
    Map = 5,
    Home = 6,
    World = 7,
    CameraMove = 8,
    TouchMove = 9,
    CheckInternet = 10,
    Slide = 11,
    ShowAnimation = 12,
}
