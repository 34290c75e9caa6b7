/*
 * Runs the shop's guided tour in three parts, one per visit. ChooseTour, called once the panel has
 * opened, picks the first part not yet saved as finished, and ShowTutorial starts it. Each part is
 * a chain of Say calls: Say shows a speech and stores the following step in next, and a tap on the
 * tour layer runs that step through GoOn. EndTour releases the global tutorial flag; Close calls
 * it too, so a part may end by closing the shop.
 */
using Action = System.Action;

namespace Tobrellan.Game;

// Vez shows the shop in three visits: what it is, the first purchase, and where more currency comes from.
public partial class ActivityYachtDecoShop
{
    public const int preTutorialID = 2612, tutorialID = 2623, tutorialID2 = 2614, tutorialID3 = 2617;

    const double SweepSeconds = 2, JumpSeconds = 0.7;
    const float RingMargin = 60;

    // From the template
    public Button tour = null!;
    public SceneObject Speech = null!, GoOnHint = null!, Ring = null!, Hand = null!;
    public Label SpeechText = null!;
    /// <summary>
    /// Text ids indexed by the speech number given to Say, so it needs entries 0 to 4.
    /// </summary>
    public int[] tutorialDesIndexArray = [];

    /// <summary>
    /// What the next tap does. While it is null, taps on the tour do nothing.
    /// </summary>
    Action? next;
    bool isTouring;

    /// <summary>
    /// Null while there is no live HUD; Say then speaks without the ring.
    /// </summary>
    static SceneObject? Purse => UIManager.UIHud.Live()?.GetGeneralHudCurrencyTargetByItemID(Festival.GetActivityCurrency());

    public void ShowTutorial(int tutorialIndex)
    {
        isTouring = tour.Object.Shown = true;
        BeginnerGuideManager.SetTutorialOpening(true);
        if (tutorialIndex == 1)
            Welcome();
        else if (tutorialIndex == 2)
            PointAtCheapest();
        else
            PointAtPurse();
    }

    /// <summary>A light runs along the bar, and each gift hops as it passes.</summary>
    public void ShowAllGifts(Action callback)
    {
        var half = ProgressImg.Object.Box!.Size.X / 2;
        (ParticleTrans.Box!.Offset, ParticleTrans.Shown) = (new(-half, 0), true);
        // The speed must stay linear, because the hops below are timed by the light's place on the
        // bar.
        ParticleTrans.OffsetXTo(half, SweepSeconds).Ease(Ease.Linear).OnDone(() =>
        {
            ShowGift(GiftBtns.Count - 1, autoClose: false);
            callback();
        });
        After(SweepSeconds + 0.3, () => ParticleTrans.Shown = false);
        foreach (var (gift, limit) in GiftBtns.Zip(GiftLimits))
        {
            var box = gift.Child("Image")!;
            // A gift hops when the light has covered its share of the bar: a limit of 6 out of 12
            // waits 2 * 6 / 12 = 1 second. The hop is 0.35 seconds up and as long back.
            box.OffsetYTo(power, JumpSeconds / 2).Ease(Ease.OutQuad).Loops(2, backAndForth: true).Delay(SweepSeconds * limit / GiftLimits[^1]);
        }
    }

    void ChooseTour()
    {
        int[] parts = [tutorialID, tutorialID2, tutorialID3];
        // With the first id finished and the second not, the index is 1 and part 2 starts. It is
        // -1 when all three are finished.
        var part = Array.FindIndex(parts, static id => !PlayerRuntimeData.IsOptionalBegginerGuideFinished(id));
        if (part >= 0 && !isTouring && BeginnerGuideManager.GivesLessons && Hall is not null && yachtDecoShopItemList.Count > 0)
            ShowTutorial(part + 1);
    }

    void Welcome()
    {
        // Rows ignore taps until Fill sets this again, so the shelf cannot interrupt the chain of
        // speeches.
        couldClick = false;
        // Saved at the start, so a player who leaves midway is not welcomed, or given the currency
        // below, a second time.
        Finish(preTutorialID);
        Finish(tutorialID);
        if (GetTheCheapestItemIndex() is >= 0 and var cheapest)
            PackSale.Grant([new(Festival.GetActivityCurrency(), yachtDecoShopItemList[cheapest].GetCostValue())]);
        Say(speech: 0, Purse, then: ShowFirstGift);
    }

    void ShowFirstGift()
    {
        ShowGift(0, autoClose: false);
        Say(speech: 1, GiftBtns[0].Child("Focus"), then: () =>
        {
            CloseBoard();
            Speech.Shown = Ring.Shown = false;
            // The sweep takes two seconds, in which next is null and taps change nothing.
            ShowAllGifts(() => Say(speech: 2, GiftBtns[^1].Child("Focus"), then: () => Preview(isGuide: true)));
        });
    }

    void PointAtCheapest()
    {
        // The shelf puts what is not owned first, by price, so row 0 is the cheapest left to buy.
        // ChooseTour has checked that the shelf is not empty.
        var row = yachtDecoShopItemList[0];
        Say(speech: 3, row.Object, pointsAtIt: true, then: () =>
        {
            // Saved only on the tap, so closing the shop before it brings this part again next
            // time.
            Finish(tutorialID2);
            Close();
            if (!row.isHave)
                Hall?.ShowSkinBuyNode(row.baseInfo.id, eventID, isGuide: true);
        });
    }

    void PointAtPurse()
    {
        Finish(tutorialID3);
        Say(speech: 4, Purse, pointsAtIt: true, then: () =>
        {
            EndTour();
            UIManager.OpenPanel(nameof(ActivityCurrencyGetNavigation), new UIParam().SetSingParam("hideButton", true));
        });
    }

    static void Finish(int guide) => PlayerRuntimeData.SaveOptionalBeginnerGuide(guide, 1, true);

    void Say(int speech, SceneObject? target, Action then, bool pointsAtIt = false)
    {
        if (!isTouring)
            return;
        (Speech.Shown, GoOnHint.Shown, Ring.Shown, Hand.Shown) = (true, !pointsAtIt, target is not null, pointsAtIt);
        SpeechText.Text = Text(tutorialDesIndexArray[speech]);
        if (target is not null)
            Encircle(target);
        // A double click would skip what she says.
        After(0.6, () => next = then);
    }

    void Encircle(SceneObject target)
    {
        var corners = target.Box!.Corners();
        Ring.Position = (corners.LowLeft + corners.HighRight) / 2;
        // The margin is added once per axis, 30 on each side: a target of 200 by 100 gets a ring
        // of 260 by 160.
        Ring.Box!.Size = target.Box.Size + new Vector2(RingMargin);
    }

    void GoOn()
    {
        var step = next;
        // Cleared before the step runs, so a second tap finds nothing until the next speech has
        // waited its 0.6 seconds.
        next = null;
        step?.Invoke();
    }

    void EndTour()
    {
        // Close comes here without a tour as well, and must not then clear a tutorial flag that
        // this shop did not set.
        if (!isTouring)
            return;
        (isTouring, tour.Object.Shown, next) = (false, false, null);
        BeginnerGuideManager.SetTutorialOpening(false);
    }
}
