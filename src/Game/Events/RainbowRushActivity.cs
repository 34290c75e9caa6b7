namespace Tobrellan.Game;

[Pending]
public partial class RainbowRushActivity : Singleton<RainbowRushActivity>
{
    public bool CheckRainbowRushIsActive() => false;
    public void CheckAddActivityScore(int addScore) { }
}
