/*
 * Takes event, score, login and log calls with empty bodies, so a callback handed to QueryEvent is
 * not called.
 */
namespace Tobrellan.Game;

[Pending]
public partial class MessageLogicClient : Component
{
    public static Signal<int> TopEventReward = new();

    public void QueryEvent(System.Action? callback) { }
    public void UpdateScore(int score) { }
    public void UpdateMyEvent(int EventID, int Count, int City, int Level) { }
    public void Login() { }
    public void RecordLog(string log) { }
    public void GetUserData(string Data) { }
}
