/*
 * Accepts event queries and scores and does nothing with them, so a callback passed in is not run.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MessageLogicClient : Component
{
    public void QueryEvent(System.Action? callback) { }
    public void UpdateScore(int score) { }
}
