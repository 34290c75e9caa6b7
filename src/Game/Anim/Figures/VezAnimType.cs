/*
 * Chooses the festive prefab in VezAnimCtrl: only Graphic gives Vez_Graphic.
 */
namespace Tobrellan.Game;

public enum VezAnimType
{
    Nomal,
    Graphic,
}
