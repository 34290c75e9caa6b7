/*
 * Plays the decoration shop through in order, with taps and pauses. The first steps walk the three
 * parts of the tour on one festival, up to a purchase and the currency panel; the later ones visit
 * other festivals without lessons. Each step starts from the screen and save that the one before
 * left, so their order matters.
 */
namespace Tobrellan.Game;

/// <summary>Vez shows the Valentine shop; then the shops of the other festivals, and the last call after one.</summary>
public sealed class DecorationShopStage : Stage
{
    const int Christmas = 0, Valentine = 1, Easter = 3;
    const string Tour = "ValentineYachtDecoShop/TutorialPanel";

    protected override void Play()
    {
        Step("come to the shop for the first time", () =>
        {
            PlayerStand.Start(Run, Language, 25);
            BeginnerGuideManager.GivesLessons = true;
            Visit(Valentine, owned: 0);
        });
        Step("hear of the first gift", () => Press(Tour));
        // The sweep lasts 2 seconds and the next speech accepts taps 0.6 later, so 3.5 seconds
        // leave room for both.
        Step("and of the last", () => Press(Tour, seconds: 3.5));
        Step("see the hall, and come back", () =>
        {
            Press(Tour);
            ActivityHomeManager.instance!.scenePreview.resetBtn.Press();
            Seconds(3);
        });
        Step("buy the first piece", () =>
        {
            BeginnerGuideManager.GivesLessons = false;
            Press(Tour);
            // Must be on before the purchase: ChooseTour needs it to start the third part, which a
            // later step taps.
            BeginnerGuideManager.GivesLessons = true;
            Press("ChangeDecorationNode/ConfirmBtn", seconds: 7);
        });
        Expect("decorations owned", () => FestivalActivityData.Instance.GetActivityYachtDecoGetCount(), 1);
        Step("ask for more roses", () => Press(Tour));
        Expect("the ways show", () => UIManager.CheckPanelOpeningByName(nameof(ActivityCurrencyGetNavigation)), true);
        Step("come at Christmas", () =>
        {
            BeginnerGuideManager.GivesLessons = false;
            Visit(Christmas, owned: 24);
            Press("GiftBtn2", seconds: 1);
        });
        Step("come at Easter", () => Visit(Easter, owned: 5));
        // A negative value puts the end of the festival half a day in the past.
        Step("come after Easter", () => Visit(Easter, owned: 12, daysLeft: -0.5));
        Step("think of leaving", () => Press("ActivityYachtAllExchangePanel/BG/CloseBtn"));
    }

    void Visit(int festival, int owned, double daysLeft = 7)
    {
        HallStand.BeginFestival(festival, daysLeft);
        HallStand.Decorate(owned);
        HallStand.Enter(Run);
        Seconds(1);
    }

    /// <summary>
    /// The pause must outlast the 0.6 seconds in which the tour ignores taps.
    /// </summary>
    void Press(string button, double seconds = 1.5)
    {
        Tap(button);
        Seconds(seconds);
    }
}
