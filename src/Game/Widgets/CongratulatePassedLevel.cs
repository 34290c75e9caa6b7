/*
 * Celebrates the restaurant noted in PlayerRuntimeData.sCongratulateRestaurant. Open reads that
 * number, grants and saves the gift, then slides the girl in and unlocks the tap once she stands.
 * Close only shows the gift flying, since it is granted already, and afterwards hands control back
 * to the map. The gift list carries the items from TakeGift to FlyGift.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Every star of a restaurant is won: its poster, Vez, and a gift. The map waits until it closes.</summary>
public partial class CongratulatePassedLevel : WinBase
{
    const int Gift = 8100226;
    const int LastGift = 8100291;
    const int LastRestaurant = 61;
    const float WalkSeconds = 0.6f;

    public int ShopID;
    public SceneObject? Poster;
    public SceneObject? GirlDialogImg;
    public SceneObject? tocontinue;
    List<BonusItem> gift = [];

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        Object.SetParent(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top), keepWorld: false);
        Poster = Child("BG/Poster");
        GirlDialogImg = Child("GirlPos/Image");
        tocontinue = Child("tocontinue");
        Poster?.Child("ShareBtn")?.Get<Button>()?.Click.Add(onShareClick);
    }

    public override void Open()
    {
        base.Open();
        TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "LevelBtnTKFly", true, true);
        // Must be read before TakeGift, which sets the notice back to 0; the poster picture still
        // needs the number.
        ShopID = PlayerRuntimeData.sCongratulateRestaurant;
        TakeGift();
        if (Poster?.Child("PosterFg")?.Get<Image>() is { } picture)
            picture.Sprite = PictureOf(ShopID);
        if (Get<Button>() is { } tap)
            tap.Usable = false;
        tocontinue?.LocalScale = Vector3.Zero;
        GirlDialogImg?.LocalScale = Vector3.Zero;
        Object.Shown = true;
        PlayOpenAnimation();
        if (Child("GirlPos/GirlImg") is { } girl)
        {
            var place = girl.LocalPosition;
            // She starts 900 units to the left of her place in the layout and walks back to it, so
            // that place is read first.
            girl.LocalPosition = place - new Vector3(900, 0, 0);
            girl.MoveLocalTo(place, WalkSeconds).Ease(Ease.OutBack).OnDone(() => GirlDialogImgCtrl(true));
        }
        // About one second after opening: 0.6 for the walk and 0.4 for her speech bubble, which
        // takes 0.2 to grow.
        After(WalkSeconds + 0.4, nameof(AnimatorEndCallback));
    }

    public void AnimatorEndCallback()
    {
        tocontinue?.ScaleTo(1, 0.2);
        if (Get<Button>() is not { } tap)
            return;
        tap.Usable = true;
        // Open may run again on the same object, so the old handler goes first and a tap calls
        // Close once.
        tap.Click.Clear();
        tap.Click.Add(Close);
    }

    public void GirlDialogImgCtrl(bool isOpen) => GirlDialogImg?.ScaleTo(isOpen ? 1 : 0, 0.2);

    public void onShareClick() { }

    public override void Close()
    {
        if (!IsOpened)
            return;
        base.Close();
        if (Get<Button>() is { } tap)
            tap.Usable = false;
        GirlDialogImgCtrl(false);
        PlayReviveAnimation();
        FlyGift();
        // The map is told after 0.6 seconds through its static instance, so the call depends on
        // nothing in this panel; if no map is live by then, nothing happens.
        After(0.6, static () => MainSceneManager.instance.Live()?.CongratulateRestCompletHandle());
    }

    // The notice comes once, and nothing else remembers it: what it gives is the player's before the poster is up.
    void TakeGift()
    {
        // Without a noted restaurant there is no gift, and FlyGift then finds an empty list.
        if (ShopID < 1)
            return;
        // Restaurant 61 gives box 8100291, any other 8100226.
        var box = ShopID == LastRestaurant ? LastGift : Gift;
        gift = CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(box) ?? [];
        PlayerRuntimeData.GetBonusItem(box);
        // Cleared before Save, so the grant and the used-up notice are written together; a notice
        // left in the save would give the gift again.
        PlayerRuntimeData.sCongratulateRestaurant = 0;
        PlayerRuntimeData.Save();
    }

    void FlyGift()
    {
        // Display only: without the counters' panel or any items the flight is left out, and the
        // player loses nothing.
        if (UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { } counters && gift.Count > 0)
            AnimationHelp.ShowTaskRewardsAnim(Object.Parent!, counters, gift.ConvertAll(static item => item.itemId), gift.ConvertAll(static item => item.param), new() { startOrder = 158 });
        gift = [];
    }

    static Sprite? PictureOf(int shop)
    {
        var city = CDManager.Data<LevelInfoTable>()?.GetCityIdByRegionId(shop) ?? 0;
        var path = $"Assets/Cities/City{city}/Texture/CongratulatePassedLevel/rest_{shop}.png";
        // Shop 12 in city 3 looks for City3/Texture/CongratulatePassedLevel/rest_12.png. If there
        // is no such picture, the building's sprite on the map serves, or null when no map or
        // building is live.
        return Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : MainSceneManager.instance.Live()?.GetCityBuildingByShopId(shop).Live()?.NomaleBuildingSpr;
    }
}
