/*
 * Celebrates a completed restaurant in two halves that are linked by
 * PlayerRuntimeData.sCongratulateRestaurant. Award grants the gift at the win and leaves the
 * restaurant's number there; Open takes the number, works out the same gift again and shows the
 * poster. Close sends the poster off, makes the granted gift count on screen and lets it fly, and
 * the last landing tells the map to go on. Granting and showing are separate steps, so nothing
 * after Award may grant the gift again.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Every star of a restaurant is won: its poster, Vez, and a gift. The map waits until the gift has flown.</summary>
public partial class CongratulatePassedLevel : WinBase
{
    const int Gift = 8100226;
    const int LastGift = 8100291;

    // From the template
    public SceneObject Poster = null!;
    public ClipPlayer PosterAnimtor = null!;
    public ClipPlayer girlMoveAnimtor = null!;
    public Fader GirlDialogImg = null!;
    public SceneObject tocontinue = null!;

    public int ShopID;

    List<BonusItem> gift = [];

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        Poster.Child("ShareBtn")!.Get<Button>()!.Click.Add(onShareClick);
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        ShopID = PlayerRuntimeData.sCongratulateRestaurant;
        // Taken and reset, so the same restaurant is not celebrated again by a later Open.
        PlayerRuntimeData.sCongratulateRestaurant = 0;
        gift = GiftOf(ShopID);
        ShowPoster();
        // Blocks taps until AnimatorEndCallback; the back key looks at the same flag.
        Get<Button>()!.Usable = false;
        tocontinue.LocalScale = GirlDialogImg.Object.LocalScale = Vector3.Zero;
        PlayOpenAnimation();
        VoiceManager.PlayGameWin(true);
        girlMoveAnimtor.Play("MoveToRight");
        PosterAnimtor.Play("PosterScale");
        // Waits for the poster clip but at least half a second, so a clip of 0.2 seconds still
        // gives 0.5.
        After(Math.Max(0.5, PosterAnimtor.Length("PosterScale")), nameof(AnimatorEndCallback));
    }

    /// <summary>With the win that completes the restaurant: the save does not know of a poster that is still due.</summary>
    public static void Award(int restaurant)
    {
        PlayerRuntimeData.sCongratulateRestaurant = restaurant;
        foreach (var item in GiftOf(restaurant))
            UnseenMoney.Grant(item.itemId, item.param, useHearts: false);
    }

    /// <summary>
    /// Numbers below 1 give an empty gift, which covers the 0 that Open leaves behind. The last
    /// restaurant has a box of its own, and an unknown box is empty too.
    /// </summary>
    static List<BonusItem> GiftOf(int restaurant) =>
        restaurant < 1 ? [] : CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(restaurant == CityInfoTable.LastRestaurant ? LastGift : Gift) ?? [];

    void ShowPoster()
    {
        var city = CDManager.Data<LevelInfoTable>().GetCityIdByRegionId(ShopID);
        var path = $"Assets/Cities/City{city}/Texture/CongratulatePassedLevel/rest_{ShopID}.png";
        var picture = Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : MainSceneManager.instance.Live()?.GetCityBuildingByShopId(ShopID).Live()?.NomaleBuildingSpr;
        Poster.Child("PosterFg")!.Get<Image>()!.ShowWhole(picture, new(900, 700));
    }

    public void AnimatorEndCallback()
    {
        tocontinue.ScaleTo(1, 0.2);
        var tap = Get<Button>()!;
        tap.Usable = true;
        // Emptied first, so that opening the panel again does not add Close a second time.
        tap.Click.Clear();
        tap.Click.Add(Close);
    }

    public void GirlDialogImgCtrl(bool isOpen)
    {
        // Opening starts from nothing; closing goes on from the present size and brightness.
        if (isOpen)
            (GirlDialogImg.Object.LocalScale, GirlDialogImg.Alpha) = (Vector3.Zero, 0);
        GirlDialogImg.ScaleTo(isOpen ? 1 : 0, 0.2);
        GirlDialogImg.FadeTo(isOpen ? 1 : 0, 0.2);
    }

    /// <summary>There is nowhere to share a poster.</summary>
    public void onShareClick() { }

    public override void OnBackKey()
    {
        if (Get<Button>()!.Usable)
            Close();
    }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        tocontinue.ScaleTo(0, 0.2);
        GirlDialogImgCtrl(false);
        girlMoveAnimtor.Play("MoveToLeft");
        PlayReviveAnimation();
        ShowGift();
    }

    // The top bar comes to the front when the poster is gone.
    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        UIManager.GetExistencePanelByName<RewardsPanel>("RewardsPanel")?.Object.ToFront();
    }

    void ShowGift()
    {
        // Counts the landings still to come: with three items the callbacks take it from 3 to 0,
        // and the third frees the map. With no items no callback would come, so the map is freed
        // directly.
        var flying = gift.Count;
        if (flying == 0)
        {
            LetMapGoOn();
            return;
        }
        // Comes before the flight, so the amounts are released even if the flight is cut short.
        CountGift();
        AnimationHelp.ShowRewardsPanelAnim(gift.ConvertAll(static item => item.itemId), gift.ConvertAll(static item => item.param), null, () =>
        {
            if (--flying == 0)
                LetMapGoOn();
        });
    }

    void CountGift() => gift.ForEach(static item => UnseenMoney.Show(item.itemId, item.param));

    public override void OnDestroy()
    {
        base.OnDestroy();
        // A panel destroyed while open never reached ShowGift, so the granted gift is made to
        // count here. After a Close that has already happened.
        if (IsOpened)
            CountGift();
    }

    static void LetMapGoOn() => MainSceneManager.instance.Live()?.CongratulateRestCompletHandle();
}
