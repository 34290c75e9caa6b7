/*
 * Builds the list of city cards and handles clicks on them, the bubble for locked cards and the
 * sliding of the panel. Cards pass the one-based city number, which OnCityBtnClick turns into the
 * zero-based index that TheEarthCtrl uses. The bubble's steps run as tweens on CityLockBul: it
 * grows, waits while its words are read and shrinks, and a new request kills the steps still
 * pending.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The list of cities beside the globe. It also decides whether the next city opens.</summary>
public partial class WorldMapPanel : Component, IPress
{
    public const int spacing = 336;
    public const int MoreCitiesText = 200259;

    const int LockedText = 200373;
    const float OpenX = -180, ClosedX = 177, Margin = 14;
    const float BubbleReach = 630;  // up and down from the middle; further out it would be cut off

    public List<WorldCityItem> CityItemList = [];
    public TheEarthCtrl? earthCtrl;
    public Button arrowBtn = null!;
    public Image arrowImg = null!;
    public SceneObject CityLockBul = null!, cityItemParent = null!;
    public Label LockWords = null!;
    public ScrollBox srComp = null!;
    public bool isOpen;

    public override void OnFirstFrame()
    {
        initCityItem();
        earthCtrl = World.Tagged("TheEarth")!.Get<TheEarthCtrl>();
        arrowBtn.Click.Add(OnArrowBtnClick);
        // Comes after initCityItem, since ScrolledTo reads the height set there. On a screen 1080
        // high, city 5 gives 4.5 * 336 - 540 = 972, if the list is long enough.
        cityItemParent.Box!.Offset = ScrolledTo(PlayerRuntimeData.CanSelectWorld());
        SetPanelOpen(true, false);
    }

    void initCityItem()
    {
        var count = CDManager.Data<CityInfoTable>().GetCityCount();
        CityItemList = [.. Enumerable.Range(1, count).Select(AddCard)];
        // The extra card stays out of CityItemList, whose indexes are thus city indexes, as the
        // voyage needs them.
        AddCard(count + 1);
        cityItemParent.Box!.Size = cityItemParent.Box.Size with { Y = (count + 1) * spacing + 2 * Margin };
    }

    WorldCityItem AddCard(int city)
    {
        var card = cityItemParent[0].Copy(cityItemParent).Get<WorldCityItem>()!;
        card.Object.Name = $"City{city}";
        card.Object.Shown = true;
        // City 1 has its middle at -14 - 168 = -182, and city 2 at -518.
        card.Object.Box!.Offset = new Vector2(0, -Margin - (city - 0.5f) * spacing);
        card.Init(city, OnCityBtnClick, ShowLockCityBulb);
        return card;
    }

    // Its card in the middle, as far as the list allows
    Vector2 ScrolledTo(int city) => new(0, Math.Clamp((city - 0.5f) * spacing - Screen.Height / 2, 0, cityItemParent.Box!.Size.Y - Screen.Height));

    public void OnPress(PointerData pointer) => earthCtrl!.SetBoolCanClick(false);

    public void OnRelease(PointerData pointer) => earthCtrl!.SetBoolCanClick(true);

    // Cards

    public void OnCityBtnClick(int cityID) => MoveToSelectCity(cityID - 1, isOpenCity: !WorldTour.NeedsDownload(cityID));

    public void MoveToSelectCity(int cityIdx, bool isOpenCity)
    {
        // A city that needs its download is not entered: the globe turns to it, and isForUpdate
        // brings up the button on arrival.
        if (isOpenCity)
            earthCtrl!.MoveAndOpenCity(cityIdx, true);
        else
            earthCtrl!.MoveToSelectCity(cityIdx, isForUpdate: true);
    }

    public void ShowLockCityBulb(Vector3 pos, int cityID)
    {
        // Stops a hide still waiting from an earlier bubble, which would close the new one.
        Tweens.Kill(CityLockBul);
        if (CityLockBul.Shown)
            CityLockBul.ScaleTo(0, 0.2).OnDone(() => PopBubble(pos, cityID));
        else
            PopBubble(pos, cityID);
    }

    void PopBubble(Vector3 card, int city)
    {
        // A card at 800 puts the bubble at 630.
        CityLockBul.Box!.Offset = new Vector2(0, Math.Clamp(Object.FromWorldPoint(card).Y, -BubbleReach, BubbleReach));
        CityLockBul.LocalScale = Vector3.Zero;
        CityLockBul.Shown = true;
        // Set before the bubble has grown, because SetFalseLockCityBulb then takes the waiting
        // time from these words.
        LockWords.Text = LanguageManager.Instance.GetText(WorldTour.IsBuilt(city) ? LockedText : MoreCitiesText);
        CityLockBul.ScaleTo(1, 0.4).Ease(Ease.OutBack).OnDone(SetFalseLockCityBulb);
    }

    public void SetFalseLockCityBulb() => HideBubble((float)PassingWords.SecondsToRead(LockWords.Text));

    void HideBubble(float afterSeconds)
    {
        Tweens.Kill(CityLockBul);
        CityLockBul.ScaleTo(0, 0.2).Delay(afterSeconds).OnDone(() => CityLockBul.Shown = false);
    }

    // Sliding

    public void OnArrowBtnClick()
    {
        VoiceManager.PlayTurnOver(true);
        SetPanelOpen(!isOpen, true);
    }

    public void SetPanelOpen(bool open, bool playAnim)
    {
        isOpen = open;
        arrowImg.Object.LocalAngles = new Vector3(0, 0, open ? 180 : 0);
        var place = new Vector2(open ? OpenX : ClosedX, 0);
        if (!playAnim)
        {
            Object.Box!.Offset = place;
            return;
        }
        // The bubble goes at once, since its card is about to slide away.
        HideBubble(afterSeconds: 0);
        // The arrow is off until the slide ends, so a second click cannot start another slide
        // against it.
        arrowBtn.Usable = false;
        Object.OffsetTo(place, 0.5).OnDone(() => arrowBtn.Usable = true);
    }
}
