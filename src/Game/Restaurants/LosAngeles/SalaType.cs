/*
 * Decides which board, position and falling animation SaladDragonAniCtrl uses.
 */
namespace Tobrellan.Game;

public enum SalaType
{
    Fruit,
    Vegetable,
}
