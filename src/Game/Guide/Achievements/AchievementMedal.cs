using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The picture of an achievement: its group's, or else its page's.</summary>
static class AchievementMedal
{
    const string Icons = "Assets/CommonPanel/Texture/Achievement/Icons/";

    public static Sprite? Of(int id, bool isLit)
    {
        var table = CDManager.Data<AchievementInfoTable>();
        var look = isLit ? 1 : 2;
        var own = $"{Icons}group_{table.GetGroupNumber(id)}_{look}.png";
        return Assets.Load<Sprite>(Assets.Has(own) ? own : $"{Icons}chengjiu_{table.GetActype(id)}_{look}.png");
    }
}
