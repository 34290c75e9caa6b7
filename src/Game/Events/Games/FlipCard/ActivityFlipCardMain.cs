/*
 * Runs the card table: Init builds the cards once, Open prepares buttons and prices, and
 * ShowCardBag restores the saved cards or deals anew. A click goes through CardBagClickHandler,
 * which draws and saves the prize first, to WaitBagAnimation, which only shows it, and on to
 * RewardsPanelCallBack. That either raises the prices or, after the last card, starts a new deal.
 * IsBusy is held through each such chain, so every way out of one has to clear it.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The cards: dealt open, shuffled, and turned over one by one.</summary>
public sealed partial class ActivityFlipCardMain : Component
{
    const int TutorialId1 = 2466, TutorialId2 = 2467;   // the first card, the first new deal
    const float Columns = 340, Rows = 425;
    const float CardGap = 0.25f, DealSeconds = 3, ShuffleSeconds = 3, CoinSeconds = 0.5f;
    const int GoldenBox = 6;

    // From the template
    public SceneObject cardPanel = null!, cardBag = null!;   // the first card is copied
    public ClipPlayer cardAnim = null!;
    public SceneObject Coin = null!;

    readonly List<ActivityFlipCardBag> cardBagList = [];
    ActivityFlipCardPanel fcPanel = null!;

    /// <summary>Cards move, or a video or a prize is shown: no button works.</summary>
    public bool IsBusy { get; set; }

    static ActivityFlipCardDataMgr Cards => ActivityFlipCardDataMgr.Instance;

    /// <summary>
    /// To be called once, before Open: a second call would add the handlers and the cards again.
    /// </summary>
    public void Init(ActivityFlipCardPanel panel)
    {
        fcPanel = panel;
        guildBtn.Click.Add(GuildButtonAction);
        diamBtn.Click.Add(DiamButtonAction);
        videoBtn.Click.Add(VideoButtonAction);
        InitCardBag();
    }

    void InitCardBag()
    {
        // Two rows, so ten cards give five columns. Card 0 then lies at (-680, 212.5), and card 7,
        // third in the second row, at (0, -212.5).
        var columns = Math.Max(1, Cards.CardCount / 2);
        for (var index = 0; index < Cards.CardCount; index++)
        {
            // The handler needs its own copy, because all passes of a for loop share index and it
            // would hold the final value.
            var place = index;
            var made = cardBag.Copy(cardPanel);
            made.Name = $"Card{index}";
            made.LocalPosition = new((1 - columns) * Columns / 2 + index % columns * Columns, Rows / 2 - index / columns * Rows, 0);
            var card = made.Get<ActivityFlipCardBag>()!;
            card.bagBtn.Click.Add(() => CardBagClickHandler(place));
            cardBagList.Add(card);
        }
        cardBag.Shown = false;
    }

    public void Open(bool isFirst)
    {
        Object.Shown = true;
        cardPanel.Shown = cardAnim.Object.Shown = Coin.Shown = false;
        RefreshButtonState(isFirst);
        RefreshGiftCoin(false);
    }

    public void Close()
    {
        // Stopped routines no longer reach their last lines, so the close button and IsBusy are
        // reset here.
        StopAll();
        fcPanel.CloseBtn!.Usable = true;
        foreach (var card in cardBagList)
        {
            card.StopCoinSequence();
            card.BagHide(false);
        }
        cardAnim.Object.Shown = IsBusy = false;
        Object.Shown = false;
    }

    /// <summary>The cards as they were left, or a new deal.</summary>
    public void ShowCardBag()
    {
        cardPanel.Shown = true;
        // Nothing left in the pools means that no deal was made yet or that its last card was
        // opened.
        if (!Cards.HasRewardData())
        {
            RefreshCardBag();
            return;
        }
        var opened = Cards.OpenedCardDict();
        foreach (var (index, card) in cardBagList.Index())
        {
            // A deal stopped halfway leaves cards transparent or too large.
            card.Fade.Alpha = 1;
            card.Object.LocalScale = Vector3.One;
            if (opened.TryGetValue(index, out var reward))
            {
                card.SetRewardId(reward);
                card.BagShow();
            }
            else
            {
                card.BagHide(true);
            }
        }
        // One lesson at a time: the second is tried only if the first is finished or no closed
        // card is there to point at.
        if (!GiveFirstLesson())
            GiveSecondLesson();
    }

    bool GiveFirstLesson()
    {
        if (PlayerRuntimeData.IsOptionalBegginerGuideFinished(TutorialId1) || cardBagList.Find(static card => card.bagBtn.Object.Shown) is not { } closed)
            return false;
        BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FlipCard, 1, closed.bagBtn.Object);
        return true;
    }

    void GiveSecondLesson()
    {
        if (!PlayerRuntimeData.IsOptionalBegginerGuideFinished(TutorialId2))
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.FlipCard, 2, guildBtn.Object);
    }

    void RefreshGiftCoin(bool playAnim)
    {
        foreach (var card in cardBagList)
            card.UpdateCoinText(Cards.GetCoinSpendCount(), playAnim);
    }

    // A new deal

    void RefreshCardBag()
    {
        // Callers that hold the flag themselves must clear it first, or no deal is made.
        if (IsBusy)
            return;
        IsBusy = true;
        // Dealt and saved before anything moves, so closing the table during the animation loses
        // nothing.
        var faces = Cards.RefreshRewardList();
        RefreshGiftCoin(false);
        Run(Deal(faces));
    }

    IEnumerator<Wait> Deal(List<int> faces)
    {
        foreach (var (index, card) in cardBagList.Index())
        {
            // If there are fewer faces than cards, the rest get id 0.
            card.SetRewardId(faces.ElementAtOrDefault(index));
            card.BagShow();
            // All cards vanish before the first flies in, or later ones would already lie there.
            card.Fade.Alpha = 0;
        }
        foreach (var card in cardBagList)
        {
            card.Object.ToFront();
            card.Object.LocalScale = new(4);
            card.Object.ScaleTo(1, 0.4).Ease(Ease.OutExpo);
            card.Fade.FadeTo(1, 0.2);
            VoiceManager.PlayFlipCardSendCardSound(true);
            yield return Wait.Seconds(CardGap);
        }
        // Fills the dealing up to three seconds: ten cards take 2.5, so 0.5 remain. From eleven
        // cards on, it waits 0.4.
        yield return Wait.Seconds(Math.Max(0.4f, DealSeconds - CardGap * cardBagList.Count));
        cardPanel.Shown = false;
        cardAnim.Object.Shown = true;
        cardAnim.Play("open", 1);
        VoiceManager.PlayFlipCardXiCardSound(true);
        yield return Wait.Seconds(ShuffleSeconds);
        cardAnim.Object.Shown = false;
        cardPanel.Shown = true;
        foreach (var card in cardBagList)
            card.BagHide(true);
        IsBusy = false;
        RefreshButtonState(false);
        // Only after the cards are closed, because the lesson looks for one whose button is shown.
        GiveFirstLesson();
    }

    // Turning a card over

    void CardBagClickHandler(int index)
    {
        VoiceManager.PlayTouch(true);
        if (IsBusy)
            return;
        // With too few coins the click opens the help, which tells where they come from.
        if (!Cards.CouldOpenCard())
        {
            fcPanel.HelpButtonAction();
            return;
        }
        if (Cards.UserOpenCard(index) is not (> 0 and var reward))
            return;
        IsBusy = true;
        fcPanel.CloseBtn!.Usable = false;   // the prize is seen first
        var card = cardBagList[index];
        // Painted while the front is still hidden, so that the turn reveals the right prize.
        card.SetRewardId(reward);
        AnimationHelp.ShowHudFlyToTarget(RewardType.Multifarious, Coin, card.Object, null);
        Run(WaitBagAnimation(card, Cards.IsSuper(reward)));
    }

    IEnumerator<Wait> WaitBagAnimation(ActivityFlipCardBag card, bool isSuper)
    {
        yield return Wait.Seconds(CoinSeconds);
        card.PlayBagAnimation();
        yield return Wait.Seconds(ActivityFlipCardBag.OpenSeconds);
        // Ends what is left of the animation and hides bagAnim.
        card.BagShow();
        fcPanel.CloseBtn!.Usable = true;
        List<int> items = [.. card.Rewards.Select(static item => item.itemId)], counts = [.. card.Rewards.Select(static item => item.itemCount)];
        // Without items no panel would call back, and IsBusy would stay set.
        if (items.Count == 0)
            RewardsPanelCallBack();
        else if (isSuper)
            AnimationHelp.ShowGiftRewardsAnimNew(items, counts, GoldenBox, RewardsPanelCallBack, null, null);
        else
            AnimationHelp.ShowRewardsPanelAnim(items, counts, RewardsPanelCallBack, null);
    }

    void RewardsPanelCallBack()
    {
        if (this.Live() is not { Object.ShownInTree: true })
            return;
        // Cards are left, so only the price changes; otherwise a new deal follows without payment.
        if (Cards.HasRewardData())
        {
            GiveSecondLesson();
            Run(DelayRefreshGiftCoin());
            return;
        }
        // RefreshCardBag refuses while this is set.
        IsBusy = false;
        RefreshCardBag();
    }

    IEnumerator<Wait> DelayRefreshGiftCoin()
    {
        yield return Wait.Seconds(0.9f);
        RefreshGiftCoin(true);
        // Released only once the new price is on the cards, so no one clicks at the old one.
        IsBusy = false;
    }
}
