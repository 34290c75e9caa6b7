namespace Tobrellan.Game.TobrellanApi;

public class TeamMember : UserProfile
{
    public int helps { get; set; }   // given to others
    public int userLevel { get; set; }
    public int userStars { get; set; }
    public int online { get; set; }   // 1 while playing
    public long lastLoginTime { get; set; }   // seconds since 1970
}
