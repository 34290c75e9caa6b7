namespace Tobrellan.Game;

public partial class AnnouncementManager : Singleton<AnnouncementManager>
{
}
