namespace Tobrellan.Game;

[Pending]
public partial class GoldenHatActivity : Singleton<GoldenHatActivity>
{
    public int LevelPlayedCount;
    public bool IsActive => false;
}
