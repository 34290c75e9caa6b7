namespace Tobrellan.Game;

[Pending]
public partial class AchievementDialog : WinBase
{
    public void AchievementCompleted(int achiID, int idx) { }
}
