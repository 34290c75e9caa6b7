/*
 * Tells two scopes of likes apart by the numbers 0 and 7.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EAchiGetLikeType
{
    EAGLT_Global = 0,
    EAGLT_CityRestaurent = 7,
}
