namespace Tobrellan.Game.DremloCooking.EventDefine;

public static partial class PatchEventDefine
{
}
