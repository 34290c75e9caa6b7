/*
 * Type argument that PoolTools takes when objects are put back.
 */
namespace Tobrellan.Game;

public enum ObjType
{
    None = 0,
}
