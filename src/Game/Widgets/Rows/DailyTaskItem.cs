/*
 * Declares a daily task row's setup and its click callback's type.
 */
namespace Tobrellan.Game;

[Pending]
public partial class DailyTaskItem : Component
{
    public void Setup(DailyTaskData data, int itemIdx, RewardClickDelegate refreshCb, Action watchAdsCb) { }
    public delegate void RewardClickDelegate(int id, int index);
}
