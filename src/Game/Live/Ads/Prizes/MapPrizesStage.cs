/*
 * Plays through the map's prizes in a fixed order: a pop with its video, five more videos from the
 * rewards panel, then a bubble whose dialog gives up its three boxes. The steps build on each
 * other, as each one starts from the screen that the last one left. The diamonds field carries a
 * count from one step to a later expectation.
 */
namespace Tobrellan.Game;

/// <summary>What floats over the map: a pop and the videos that may follow it, then the three boxes of a bubble.</summary>
public sealed class MapPrizesStage : VideoStage
{
    const string Buttons = "WatchAdsRewardsPanel/bg/Buttons";

    int diamonds;

    static MainSceneManager City => MainSceneManager.instance!;

    protected override void Play()
    {
        Step("come to the map", () =>
        {
            // Makes AskForReminders return at once, so that no request for notifications comes up
            // when the rewards panel closes.
            Prefs.Set($"EGNT_{EGameNoticeType.EGNT_FirstWatchAD}", 1);
            PlayerStand.EnterMap(Run, Language, 25);
            Seconds(1);
        });
        Expect("pops and bubbles", () => (City.LiveAdPopsGoList.Count, City.adsBubbleCtr!.AdsBubbleDic.Count), (3, 3));
        Step("watch a pop's video", () =>
        {
            Visit(City.LiveAdPopsGoList[0]);
            Watch();
            // Taken after the first video, so that only the five that follow are counted.
            diamonds = Diamonds;
        });
        Step("watch five more", () =>
        {
            for (var i = 0; i < 5; i++)
            {
                Tap($"{Buttons}/WatchMore");
                Watch();
            }
        });
        // Five videos at one diamond each give 5. The panel offers no more than five extra ones,
        // so its button must be hidden now.
        Expect("diamonds, and no sixth", () => (Diamonds - diamonds, IsOpen($"{Buttons}/WatchMore")), (5, false));
        Step("go on", () => TapAndWait($"{Buttons}/continue", 2));
        Step("click a bubble", () =>
        {
            Visit(City.adsBubbleCtr!.GetAdsBubbleObj()!);
            Seconds(1);
        });
        // Box 1 is opened again right after this, so a video broken off must leave the box closed
        // and usable.
        Step("close a video early", () =>
        {
            Tap(Box(1));
            CloseEarly();
        });
        for (var number = 1; number <= 3; number++)
            OpenBox(number);
        // The third box closes the dialog, which takes one of the three bubbles with it.
        Expect("dialog, bubbles, boxes left today", () => (IsOpen("LuckyBoxDialog"), City.adsBubbleCtr!.AdsBubbleDic.Count, AdvertisingData.Instance.GetMaxBubbleWatchCount()), (false, 2, 5));
    }

    static string Box(int number) => $"LuckyBoxDialog/BG/RewardBoxItems/Box{number}/watchAdBtn";

    void OpenBox(int number) => Step($"open box {number}", () =>
    {
        Tap(Box(number));
        Watch();
        TakeRewards();
    });

    // A level's button may lie over a part of it.
    void Visit(SceneObject prize)
    {
        // The camera moves for 0.3 seconds and the wait is longer, so the place is measured once
        // the prize is at rest.
        CameraHandle.Instance!.MoveToTarget(prize, 0.3f);
        Seconds(1);
        var middle = Headless.PlaceOf(prize);
        // Tries the middle and then four points 80 away from it, and taps the first where the
        // prize or a direct child of it would take the tap. If none does, First throws and the
        // stage stops here.
        Vector2[] spots = [middle, middle + new Vector2(-80, 0), middle + new Vector2(80, 0), middle + new Vector2(0, 80), middle + new Vector2(0, -80)];
        Run.Tap(spots.First(spot => UiInput.ControlAt(spot) is { } hit && (hit == prize || hit.Parent == prize)));
    }
}
