/*
 * Plays the anniversary as a scripted run in which each step builds on the state left by the one
 * before. Pieces are added through the one logic manager, 13 + 2 + 55 = 70 in all, while the taps
 * try a locked gift and then take the first one. The closing expectation counts the gifts that are
 * available after that.
 */
using Tobrellan.Game.Anniversary2nd;

namespace Tobrellan.Game;

/// <summary>Pieces land on the picture of the anniversary, a gift opens, and the last pieces bring the feast.</summary>
public sealed class AnniversaryStage : Stage
{
    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;

    protected override void Play()
    {
        Step("see pieces land", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            Anniversary2ndLogicManager.Begin();
            Jubilee.AddAnniversaryPuzzlesNums(13);
            Jubilee.RefershPuzzleNumGetNewNum();
            Jubilee.AddAnniversaryPuzzlesNums(2);
            UIManager.OpenPanel("Anniversary2ndPanel");
            Seconds(0.75);
        });
        Step("look into a locked gift", () =>
        {
            Seconds(4);
            Tap("Gifts/Gift3");
            Seconds(0.6);
        });
        Step("take the first gift", () =>
        {
            Seconds(4);
            Tap("Gifts/Gift0");
            RewardsStand.TapAway(Run);
            Seconds(1);
        });
        Step("see the whole picture", () =>
        {
            // The panel is closed while the 55 pieces are added, so they are already in place when
            // it opens again.
            UIManager.ClosePanel("Anniversary2ndPanel");
            Seconds(1);
            Jubilee.AddAnniversaryPuzzlesNums(55);
            UIManager.OpenPanel("Anniversary2ndPanel");
            Seconds(13);
        });
        Expect("three more gifts", () => Jubilee.GetAvailableGiftBoxList()!.Count, 3);
    }
}
