/*
 * Plays through the ways of opening the daily chest and checks its price after the steps. The
 * order matters: the video comes first, then the key given at the start, then diamonds, each way
 * being used up before the next appears. The weekly chest only stands beside it to show that its
 * price is chosen separately.
 */
namespace Tobrellan.Game;

/// <summary>The shop's two chests. The daily one is opened for a video, for a key and for diamonds.</summary>
public sealed class ChestsStage : VideoStage
{
    const string Buy = "ShopChest_1/BuyBtn";
    const int DailyKey = 109001;

    static readonly string[] faces = ["Ads", "Prop", "Diamonds"];

    int diamonds;

    /// <summary>
    /// Single throws unless exactly one price is visible, so each question also checks that the
    /// prices exclude one another.
    /// </summary>
    static string FaceOf(int chest) => faces.Single(face => IsOpen($"ShopChest_{chest}/BuyBtn/{face}"));

    protected override void Play()
    {
        Step("put them up", () =>
        {
            PanelStand.Enter(Run, Language);
            PanelStand.Open("PlayerInfoPanel");
            PropManager.AddProp(DailyKey, 1, false);
            PutUp(chest: 2, x: -180);
            PutUp(chest: 1, x: 180);
            Seconds(1);
        });
        Expect("daily and weekly", () => (FaceOf(1), FaceOf(2)), ("Ads", "Diamonds"));
        Step("ask what is in it", () => TapAndWait("ShopChest_1/Chest"));
        Step("close the video early", () =>
        {
            // The step before opened the chest's text; this second tap closes it.
            Tap("ShopChest_1/Chest");
            Tap(Buy);
            CloseEarly();
        });
        // An early end must not start the chest's rest, so the video is still on offer.
        Expect("daily", () => FaceOf(1), "Ads");
        Step("watch it", () =>
        {
            Tap(Buy);
            Watch();
        });
        Step("lift the lid", LiftLid);
        Step("once more, for the key", () =>
        {
            TapAndWait("RewardsPanel/OneMore", 2.6);
            LiftLid();
            TakeRewards();
            // Noted after the key was used, so the later difference of 15 is the price of the paid
            // opening alone.
            diamonds = Diamonds;
        });
        Expect("daily", () => FaceOf(1), "Diamonds");
        Step("pay", () =>
        {
            TapAndWait(Buy, 1.6);
            LiftLid();
            TakeRewards();
        });
        Expect("diamonds", () => diamonds - Diamonds, 15);
        Step("come back in four hours", () =>
        {
            Run.Travel(TimeSpan.FromHours(4));
            // Longer than the chest's refresh of one second, so the new time has reached the
            // button.
            Seconds(1.5);
        });
        Expect("daily", () => FaceOf(1), "Ads");
    }

    static void PutUp(int chest, float x)
    {
        var layer = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Bottom);
        var card = AssetsManager.LoadInstance($"Assets/CommonPanel/Prefab/MallIcons/ShopChest_{chest}.prefab", layer)!;
        (card.Name, card.LocalPosition) = ($"ShopChest_{chest}", new Vector3(x, 0, 0));
    }

    void LiftLid()
    {
        Run.Tap(Screen.Size / 2);
        Seconds(1.5);
    }
}
