/*
 * Pairs an id with a number; being a struct, it is copied when assigned.
 */
namespace Tobrellan.Game.TobrellanApi;

public struct ResultRewards
{
    public int id { get; set; }
    public int num { get; set; }
}
