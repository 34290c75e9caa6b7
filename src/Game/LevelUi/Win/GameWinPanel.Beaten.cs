/*
 * Decides whether the win panel shows a bubble with the share of beaten players, and fills it.
 * CheckMoreThanPlayer tests the level's failure rate and the player's own failures, then passes
 * goal and result through BeatenPercent to FillBubble. ShowMoreThanPlayer only plays the bubble's
 * entrance, so the check has to run before it. Both return at once when the network check fails.
 */
using System.Text.RegularExpressions;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

// After a hard level that was won at the first try, the heroine tells how many players did worse.
public partial class GameWinPanel
{
    const int HardFromRate = 40;
    const int MoreThanTxtID = 200419;
    const float GapBeforeShare = 16, GapAfterShare = 11, BubbleMargins = 130, BubbleHeight = 207;

    public SceneObject MoreThan = null!;   // from the template

    public void CheckMoreThanPlayer()
    {
        if (!CheckNetwork.Check() || GameModeBase.LevelInfo is not { } level)
            return;
        var rate = CDManager.Data<LevelInfoTable>().GetFailureRate(level.id);
        MoreThan.Shown = rate >= HardFromRate && PlayerStatistics.Instance.GetMissionFailCount(level.id) == 0;
        if (!MoreThan.Shown)
            return;
        var (goal, reached) = Result(level.goals);
        FillBubble(BeatenPercent(goal, reached, rate));
    }

    static (int Goal, int Reached) Result(Goals goals) => GameModeBase.LevelGoal switch
    {
        GoalType.ForGolds => (goals.gold, PlayerLevelData.GetGameSceneTotalGolds()),
        GoalType.ForLikes => (goals.likes, PlayerLevelData.CurGoodCount),
        GoalType.ForDishes => (goals.dishes, PlayerLevelData.CurProductCount),
        GoalType.ForComboGolds => (goals.combo, PlayerLevelData.GetGameSceneComboGolds()),
        GoalType.ForRainbowHeart => (goals.rainbowHeart, PlayerLevelData.CurRainbowHeartCount),
        _ => (0, 0),
    };

    /// <summary>From 60 to 99: the more the harder the level is and the further its goal was passed.</summary>
    public static int BeatenPercent(int goal, int reached, float failureRate)
    {
        var least = Rand.Float(0.6f, 0.75f);
        // Passing the goal by a quarter at a failure rate of 50 gives 0.25 * 1.2 + 0.5 = 0.8, so
        // about 80. A goal of 0, which Result also gives for goal types it doesn't list, must not
        // be divided by; its share of 1 ends at the cap of 99.
        var share = goal == 0 ? 1 : (reached - goal) * 1.2f / goal + failureRate / 100;
        return (int)(Math.Min(0.99f, Math.Max(least, share)) * 100);
    }

    // The French put a blank before the sign.
    [GeneratedRegex(@"\{0}\s*%")]
    private static partial Regex Share();

    void FillBubble(int percent)
    {
        var box = MoreThan.Child("Image")!;
        var left = box.Child("leftText")!.Get<Label>()!;
        var share = left.Child("numText")!.Get<Label>()!;
        var right = share.Child("rightText")!.Get<Label>()!;
        var words = LanguageManager.Instance.GetText(MoreThanTxtID);
        // If the text has no placeholder, the match is empty at index 0: the first two labels stay
        // empty and the right one takes the whole text.
        var number = Share().Match(words);
        (left.Text, share.Text, right.Text) = (words[..number.Index].TrimEnd(), number.Value.Replace("{0}", $"{percent}"), words[(number.Index + number.Length)..].TrimStart());
        // Starts at 16 + 11 + 130 = 157; label widths of 100, 50 and 150 then make the bubble 457
        // wide. The texts must be set before their widths are read.
        var width = GapBeforeShare + GapAfterShare + BubbleMargins;
        foreach (var part in new[] { left, share, right })
        {
            part.Box.Size = part.Box.Size with { X = part.PreferredWidth };
            width += part.PreferredWidth;
        }
        box.Box!.Size = new(width, BubbleHeight);
    }

    public void ShowMoreThanPlayer()
    {
        if (!CheckNetwork.Check())
            return;
        if (IsSkipAnim)
            MoreThan.LocalScale = Vector3.One;
        else
            Tweens.Steps(MoreThan, null, (1.2f, 0.3f / animSpeed), (1, 0.2f / animSpeed));
    }
}
