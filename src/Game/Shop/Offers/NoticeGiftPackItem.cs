namespace Tobrellan.Game;

[Pending]
public partial class NoticeGiftPackItem : Component
{
    public static List<NoticeGiftPackProduct> ProductIds = [];
}
