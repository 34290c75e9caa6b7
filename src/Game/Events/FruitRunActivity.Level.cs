/*
 * Accepts a score for the fruit run without changing any state.
 */
namespace Tobrellan.Game;

public partial class FruitRunActivity
{
    [Pending]
    public void AddSelfScore(int score) { }
}
