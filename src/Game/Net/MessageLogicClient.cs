namespace Tobrellan.Game;

[Pending]
public partial class MessageLogicClient
{
    public void QueryEvent(System.Action? callback) { }
    public void UpdateScore(int score) { }
}
