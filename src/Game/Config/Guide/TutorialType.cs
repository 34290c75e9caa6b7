/*
 * Lists the kinds of tutorial by fixed number; numbering starts at 1, so an unset value of 0
 * matches none.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum TutorialType
{
    Force = 1,
    Optional = 2,
    Activate = 3,
    OptionalExtend = 4,
}
