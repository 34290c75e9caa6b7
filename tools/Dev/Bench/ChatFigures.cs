/*
 * Opens the guild's chat for a player on the map, fills it with messages and scrolls it in three
 * passes from the same starting place. The first pass only warms up, the second times drawn frames
 * and the third times frames without a canvas. Each figure is the time that about 95 of 100 frames
 * keep to.
 */
using System.Diagnostics;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Dev;

/// <summary>What the guild's chat costs while 2,000 messages of all kinds scroll past.</summary>
sealed class ChatFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int Messages = 2000, Frames = 600;
    const float Step = 24;      // canvas units a frame, a quick turn of the wheel

    public IEnumerable<Figure> Measure()
    {
        using var window = new BenchWindow();
        using var run = Headless.Start();
        Screen.FitsStillPictures = true;
        PlayerStand.EnterMap(run, "en", 25);
        GuildChatStand.Enter(run);
        GuildChatStand.Fill(GuildChatStand.Talk(Messages));
        // The result is dropped: what is done only once, when messages first come into view, shall
        // not weigh on the passes that count.
        Scroll(() => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen);
        var drawn = Scroll(() => window.Time(static canvas => Loop.Frame(Frame, canvas), frames: 1).Seen);
        var logic = Scroll(static () =>
        {
            var began = Stopwatch.GetTimestamp();
            Loop.Frame(Frame);
            return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        });
        // The setting is static and would otherwise stay on for whatever is measured next.
        Screen.FitsStillPictures = false;
        yield return new Figure("2,000 messages scrolled at 1920 x 1080, software OpenGL, 95 of 100 frames", Nearly(drawn), "ms", 16.7);
        yield return new Figure("the same, engine and logic", Nearly(logic), "ms", 4);
    }

    /// <summary>
    /// Of 600 sorted times this takes index 570, which leaves the 29 dearest out.
    /// </summary>
    static double Nearly(List<double> frames) => frames.Order().ElementAt(frames.Count * 95 / 100);

    static List<double> Scroll(Func<double> frame)
    {
        var list = GuildChatStand.Panel.chatPage.listPageScr;
        // Every pass starts here and moves 600 * 24 = 14,400 canvas units, so all of them see the
        // same messages.
        list.GoTo(1000);
        var costs = new List<double>();
        for (var number = 0; number < Frames; number++)
        {
            var content = list.Scroll.Content;
            content.Offset = content.Offset with { Y = content.Offset.Y + Step };
            costs.Add(frame());
        }
        return costs;
    }
}
