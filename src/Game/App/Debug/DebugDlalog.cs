namespace Tobrellan.Game;

[Pending]
public partial class DebugDlalog : WinBase
{
    public void DayReward(string day) { }
}
