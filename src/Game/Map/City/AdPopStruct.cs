/*
 * Carries one map prize; two copies with equal fields count as equal in List.Remove.
 */
namespace Tobrellan.Game;

public struct AdPopStruct
{
    public int type;
    public int propId;
    public int num;

    public AdPopStruct(int type, int propId, int num)
    {
        this.type = type;
        this.propId = propId;
        this.num = num;
    }
}
