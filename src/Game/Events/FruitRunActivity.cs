namespace Tobrellan.Game;

[Pending]
public partial class FruitRunActivity : Singleton<FruitRunActivity>
{
    public void ClearNeedContinueShowState() { }
}
