namespace Tobrellan.Game;

[Pending]
public partial class MainSceneManager : Component
{
    public static MainSceneManager? Instance;
    public void StopAllGroundSound() { }
}
