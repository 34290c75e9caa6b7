/*
 * Draws the bar of first-try wins and sets up the boxes along it. Show puts the bar in place at
 * once, while MoveTo slides it and refreshes the boxes only when the slide is done. Both take
 * their position from ValueOf and hand the wins to ShowBoxes, which tells each box whether its
 * need is met.
 */
namespace Tobrellan.Game;

/// <summary>Wins on the first try, with the five boxes that they open.</summary>
public sealed class HatStageBar : Component
{
    const double MoveSeconds = 0.2;

    // From the template: where the way to each box begins and ends, and the boxes.
    public Slider Bar = null!;
    public float[] From = [], To = [];
    public GoldenHatMainUIHeartReward[] Boxes = [];
    public Label? Count;

    static GoldenHatActivity Hat => GoldenHatActivity.Instance;

    /// <summary>Full once all boxes are reached.</summary>
    public static float ValueOf(int wins, IReadOnlyList<int> needs, IReadOnlyList<float> from, IReadOnlyList<float> to)
    {
        // Finds the first unmet need and goes part of the way to its box. With needs 2 and 5, 3
        // wins and a second way from 0.3 to 0.5, a third of that way is done: about 0.367. The
        // needs must rise, and each way needs an entry in both lists.
        for (var i = 0; i < Math.Min(needs.Count, to.Count); i++)
        {
            if (needs[i] <= wins)
                continue;
            var before = i == 0 ? 0 : needs[i - 1];
            return Math.Min(1, from[i] + ((float)(wins - before) / (needs[i] - before) * (to[i] - from[i])));
        }
        return needs.Count > 0 ? 1 : 0;
    }

    public float SetStageHeartSlider(int FirstWincount) => ValueOf(FirstWincount, Hat.GetStageHeartFirstWinCount() ?? [], From, To);

    public void Show(int wins, PrizeBubble? prizes = null)
    {
        Bar.Value = SetStageHeartSlider(wins);
        ShowBoxes(wins, prizes);
    }

    public void MoveTo(int wins, PrizeBubble? prizes = null) =>
        Tweens.To(Bar, static bar => bar.Value, static (bar, value) => bar.Value = value, SetStageHeartSlider(wins), MoveSeconds).OnDone(() => ShowBoxes(wins, prizes));

    void ShowBoxes(int wins, PrizeBubble? prizes)
    {
        var (needs, rewards) = (Hat.GetStageHeartFirstWinCount() ?? [], Hat.GetStageHeartRewards() ?? []);
        // The last need is shown as the goal until it is passed: with 5 as the last, 5 wins give
        // "5/5" and 6 give "6".
        if (Count is not null)
            Count.Text = needs.Count > 0 && wins <= needs[^1] ? $"{wins}/{needs[^1]}" : $"{wins}";
        for (var i = 0; i < Boxes.Length; i++)
        {
            // A box without both a need and a reward is hidden and not set up.
            Boxes[i].Object.Shown = i < needs.Count && i < rewards.Count;
            if (Boxes[i].Object.Shown)
                Boxes[i].SetItemInfo(prizes, i, needs[i], rewards[i], wins >= needs[i]);
        }
    }
}
