/*
 * Declares the achievement row, whose Setup leaves it unchanged.
 */
namespace Tobrellan.Game;

[Pending]
public partial class AchievementItem : Component
{
    public void Setup(int ID, int status, int itemIdx, DailyTaskItem.RewardClickDelegate? refreshCb) { }
}
