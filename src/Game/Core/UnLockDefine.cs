namespace Tobrellan.Game.CommonDefine;

public static partial class UnLockDefine
{
}
