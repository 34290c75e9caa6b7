/*
 * Shows one door and carries its gift from the niche to the rewards panel. Make sets its place and
 * look, Refresh derives what is visible from ticket, claim and day, and a tap runs GetReward,
 * ComeOut and Show in turn. The manager grants the gift before the first animation starts, so the
 * rest is only display. From the opening until the rewards panel calls back, LockPage keeps the
 * page from taking other taps.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.ChristmasSign;

/// <summary>A door of the calendar. Behind it lies the day's gift; who comes on the day itself finds a second one.</summary>
public sealed class ChristmasSignGrid : Component
{
    const int DoubleDiamonds = 27;   // a kind of item
    const float Ajar = -0.2f;   // an open door, seen from its side
    const float GiftSize = 1.8f, ExtraSize = 1.3f;
    const double SwingSeconds = 0.3, FlightSeconds = 0.7, ShownSeconds = 0.35;

    static readonly (string Art, BtnColorType Ground)[] looks =
        [("tomato", BtnColorType.Red), ("pine", BtnColorType.Green), ("sea", BtnColorType.Blue), ("plum", BtnColorType.WorldTitlePurple)];

    // From the template
    public Image gridClose = null!, propImg = null!;
    public Label Number = null!;
    public Button openBtn = null!;
    public SceneObject flashlight = null!, tailEff = null!, curDayEffect = null!, Tick = null!;
    public Image FlyTra = null!, exFlyTra = null!;

    public int panelIndexInGame;   // the row, which is also its ticket
    public int gridIndex;          // the day, from 0

    /// <summary>Taps wait while a gift is shown.</summary>
    public Action<bool> LockPage = static _ => { };

    /// <summary>A door without a ticket was tried: the page points at the till.</summary>
    public System.Action PointAtTicket = static () => { };

    static ChristmasSignMgr Calendar => ChristmasSignMgr.Instance;

    int RowOfTable => panelIndexInGame * 2;
    bool IsOpen => ChristmasSignMgr.IsClaimed(panelIndexInGame, gridIndex);

    public void Make(int row, int day, Action<bool> lockPage)
    {
        (panelIndexInGame, gridIndex, LockPage) = (row, day, lockPage);
        var isLast = day == ChristmasSignMgr.Days - 1;
        // The colours go round in fours and move on by one after eight doors: day 7 gives 7 % 4 =
        // 3, plum, and day 8 gives (8 + 1) % 4 = 1, pine, where day 0 is tomato. Day 23 is gold.
        var (art, ground) = isLast ? ("gold", BtnColorType.Yellow) : looks[(day + (day / 8)) % looks.Length];
        gridClose.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"art/advent/door-{art}");
        Number.Text = $"{day + 1}";
        Number.Get<BtnTxtAddShadowOutline>()!.SetNewBtnColor(ground);
        if (CDManager.Data<ChristmasAdventCalendarInfoTable>().GetChristmasAdventRewardItemByIndex(RowOfTable, day) is { } gift)
            propImg.Sprite = PropIcon.InUse(gift.id, PropIcon.GoldCity);
        openBtn.Click.Add(GetReward);
    }

    public void Refresh(int curDay)
    {
        var isBought = ChristmasSignMgr.CheckChristmasSignTicketStatus(panelIndexInGame);
        // Late doors stay ready, since any day up to the current one will do. Before the start
        // curDay is -1 and no door is ready.
        var isReady = isBought && !IsOpen && gridIndex <= curDay;
        var isToday = gridIndex == curDay;
        // A swing still under way would go on writing the scale that is set next.
        Tweens.Kill(gridClose.Object);
        gridClose.Object.LocalScale = new(isBought && IsOpen ? Ajar : 1, 1, 1);
        Number.Object.Shown = !(isBought && IsOpen);
        propImg.Object.Shown = Tick.Shown = isBought && IsOpen;
        // Doors without a ticket keep their button until the event ends, so that a tap on one can
        // lead to the buy button.
        openBtn.Object.Shown = isReady || (!isBought && !ChristmasSignMgr.HasEnded);
        tailEff.Shown = isReady && !isToday;
        curDayEffect.Shown = flashlight.Shown = isReady && isToday;
    }

    public void GetReward()
    {
        VoiceManager.PlayTouch(true);
        if (!ChristmasSignMgr.CheckChristmasSignTicketStatus(panelIndexInGame))
        {
            CDoTween.Common.ShowNormalScaleShake(gridClose.Object, null);
            PointAtTicket();
            return;
        }
        var isToday = (int)Calendar.GetCurSignDay() == gridIndex;
        // From here on the gift belongs to the player, whatever becomes of the animation. An empty
        // list means that the door stayed shut, and the return comes before the lock, which
        // nothing would lift again.
        var gift = Calendar.OpenDoor(panelIndexInGame, gridIndex);
        if (gift.Count == 0)
            return;
        LockPage(true);
        // Set by hand, because Refresh would put the door at its open scale at once and cut off
        // the swing. Show calls it when the flight is over.
        openBtn.Object.Shown = tailEff.Shown = curDayEffect.Shown = flashlight.Shown = Number.Object.Shown = false;
        gridClose.Object.ScaleTo(new Vector3(Ajar, 1, 1), SwingSeconds).Ease(Ease.OutQuad);
        // Two gifts part to 150 left and right of the middle; a single one flies straight to it.
        ComeOut(FlyTra, gift[0], isToday && gift.Count > 1 ? -150 : 0, GiftSize);
        if (gift.Count > 1)
            ComeOut(exFlyTra, gift[1], 150, ExtraSize);
        // 0.3 for the swing, 0.7 for the flight and 0.35 to look at it: the rewards panel comes
        // after 1.35 seconds.
        After(SwingSeconds + FlightSeconds + ShownSeconds, () => Show(gift));
    }

    // Out of the niche to the middle of the house
    void ComeOut(Image picture, Goods goods, float side, float size)
    {
        var thing = picture.Object;
        picture.Sprite = PropIcon.InUse(goods.Id, PropIcon.GoldCity);
        thing.LocalPosition = default;
        thing.LocalScale = Vector3.Zero;
        thing.Shown = true;
        // The parent's place is turned into the door's own coordinates, because the move is a
        // local one; so the gifts of all doors meet at the same spot.
        var middle = Object.FromWorldPoint(Object.Parent!.Position) + new Vector3(side, 0, 0);
        // Both tweens wait until the door has swung open, and the picture has scale zero until
        // then.
        thing.MoveLocalTo(middle, FlightSeconds).Ease(Ease.OutQuad).Delay(SwingSeconds);
        thing.ScaleTo(size, FlightSeconds).Ease(Ease.OutBack).Delay(SwingSeconds);
    }

    void Show(List<Goods> gift)
    {
        FlyTra.Object.Shown = exFlyTra.Object.Shown = false;
        Refresh((int)Calendar.GetCurSignDay());
        HiddenTopUI._instance.Live()?.ChoseImgByType(HiddenTopUI.HUDType.Gold, HiddenTopUI.HUDType.Diamond, HiddenTopUI.HUDType.Power);
        AnimationHelp.ShowRewardsPanelAnim(gift.ConvertAll(static goods => goods.Id), gift.ConvertAll(static goods => goods.Count), () =>
        {
            LockPage(false);
            HiddenTopUI._instance.Live()?.ChoseImgByType();
            // Opened only after the rewards panel is done, so that the two do not cover each
            // other.
            if (gift.Exists(static goods => CDManager.Data<BoosterInfoTable>().GetType(goods.Id) == DoubleDiamonds))
                UIManager.OpenPanel("DoubleDiamondPanel");
        }, null);
    }
}
