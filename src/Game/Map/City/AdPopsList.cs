namespace Tobrellan.Game;

[Pending]
public static partial class AdPopsList
{
    public static List<AdPopStruct> m_AdPopsInfoList = [];
}
