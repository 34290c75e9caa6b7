/*
 * Answers for the fruit run with fixed values, the default status and no character id, while its
 * other methods change nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class FruitRunActivity : Singleton<FruitRunActivity>
{
    public void ClearNeedContinueShowState() { }
    public FruitRunActivityStatus GetActivityStatus() => default;
    public void AddSelfScore(int score) { }
    public bool IsHaveCharacterId() => false;
}
