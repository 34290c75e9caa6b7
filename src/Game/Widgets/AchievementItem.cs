namespace Tobrellan.Game;

[Pending]
public partial class AchievementItem : Component;
