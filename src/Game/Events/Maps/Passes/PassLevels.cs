/*
 * Keeps one reward bubble for each normal level of a restaurant and scrolls the window to a chosen
 * one. Fill matches the number of bubbles to the levels, sets each up and lays the row out at
 * once, so that Centre can measure real positions afterwards. Centre turns a bubble's position
 * into a scroll place from 0 to 1 and either jumps there or glides through ScrollTo.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>The rewards of a restaurant's levels side by side, in a window that they scroll through.</summary>
public sealed class PassLevels : Component
{
    const float SecondsForWholeWay = 3, Shortest = 0.01f;

    // From the template
    public ScrollBox Window = null!;
    public ActivityMapVipRewardBubble Pattern = null!;

    public List<ActivityMapVipRewardBubble> Bubbles { get; } = [];

    public void Fill(int city, int restaurantId, Action? claim = null)
    {
        Pattern.Object.Shown = false;
        var levels = CDManager.Data<LevelInfoTable>().GetNormalLevelList(city, restaurantId);
        while (Bubbles.Count > levels.Count)
        {
            Bubbles[^1].Object.Destroy();
            Bubbles.RemoveAt(Bubbles.Count - 1);
        }
        while (Bubbles.Count < levels.Count)
        {
            var made = Pattern.Object.Copy(Window.Content.Object);
            // The copy comes from a pattern hidden above, so it has to be shown.
            made.Shown = true;
            Bubbles.Add(made.Get<ActivityMapVipRewardBubble>()!);
        }
        for (var i = 0; i < levels.Count; i++)
        {
            Bubbles[i].Init(city, levels[i].lvl, restaurantId);
            Bubbles[i].LightDORotate(true);
            Bubbles[i].SetClaimButtonHandler(claim);
        }
        Layout.Now(Window.Content.Object);
    }

    /// <summary>Brings a level to the middle of the window.</summary>
    public void Centre(int index, bool animate)
    {
        if (Bubbles.Count == 0)
            return;
        var target = PlaceOf(Bubbles[Math.Clamp(index, 0, Bubbles.Count - 1)].Object.Box!);
        // The speed is constant: from 0.2 to 0.7 takes 0.5 * 3 = 1.5 seconds. Ways shorter than
        // 0.01 seconds are jumped.
        var seconds = MathF.Abs(Window.Position.X - target) * SecondsForWholeWay;
        // A scroll still running would go on writing the position; ScrollTo does not end it by
        // itself.
        Tweens.Kill(Window);
        if (animate && seconds >= Shortest)
            ScrollTo(target, seconds, Ease.Linear);
        else
            Window.Position = new Vector2(target, Window.Position.Y);
    }

    /// <summary>From 0, the first level, to 1, the last one.</summary>
    public Tween ScrollTo(float place, double seconds, Ease ease, double delay = 0)
    {
        Window.StopMoving();
        return Tweens.To(Window, static window => window.Position.X, static (window, x) => window.Position = new Vector2(x, window.Position.Y), place, seconds).Ease(ease).Delay(delay);
    }

    float PlaceOf(Box bubble)
    {
        var (seen, all) = (Window.Object.Box!.Size.X, Window.Content.Size.X);
        if (all <= seen)
            return 0;
        // Middle of the bubble from the content's left edge. With a content 1800 wide and pivot
        // 0.5, a bubble 200 wide with pivot 0 at -100 gives -100 + 100 + 900 = 900; in a window of
        // 600 the place is (900 - 300) / 1200 = 0.5.
        var middle = bubble.Object.LocalPosition.X + (0.5f - bubble.Pivot.X) * bubble.Size.X + Window.Content.Pivot.X * all;
        return Math.Clamp((middle - seen / 2) / (all - seen), 0, 1);
    }
}
