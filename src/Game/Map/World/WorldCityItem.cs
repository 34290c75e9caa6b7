/*
 * Shows one card of the list in its open or locked state. WorldMapPanel calls Init with the
 * one-based city number and two callbacks, one for a click on an open card and one for a locked
 * card. ReFreshItemState derives the look from WorldTour.Newest, so it can run again after that
 * changes, as it does halfway through PlayUnlockAnim.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A city's card in the list beside the globe. The last card stands for the cities to come.</summary>
public class WorldCityItem : Component
{
    public int cityID;
    public SceneObject lockGo = null!, normalGo = null!;
    public Button CituLockBtn = null!, CityBtn = null!;
    public Image LockCityImg = null!, LockGoLockImg = null!, CityIcon = null!, titleBg = null!;
    public Slider Slider = null!;
    public Label LockTxt = null!, TitleTxt = null!;

    Action<int>? onClickCallBack;
    Action<Vector3, int>? showLockCityCallBack;

    /// <summary>
    /// False beyond the highest city number: such a card gets a general title and no picture of its
    /// own.
    /// </summary>
    bool IsCity => cityID <= CommonDefine.UnLockDefine.UnLockedMaxCityID;

    public void Init(int cityID, Action<int>? clickCallBack, Action<Vector3, int>? showLockCallBack)
    {
        (this.cityID, onClickCallBack, showLockCityCallBack) = (cityID, clickCallBack, showLockCallBack);
        TitleTxt.Object.Get<UIText>()!.ChangeKey(IsCity ? WorldTour.NameOf(cityID) : WorldMapPanel.MoreCitiesText, true);
        CituLockBtn.Click.Add(OnLockClick);
        CityBtn.Click.Add(OnCityClick);
        ReFreshItemState();
    }

    public void ReFreshItemState()
    {
        var isOpen = cityID <= WorldTour.Newest;
        (normalGo.Shown, lockGo.Shown) = (isOpen, !isOpen);
        titleBg.Sprite = Picture(isOpen ? "city-card-title" : "city-card-title-locked");
        TitleTxt.Object.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(isOpen ? BtnColorType.WorldTitlePurple : BtnColorType.ShopTitleGrey);
        if (isOpen)
            CityIcon.Sprite = Picture($"card-{cityID}");
        else if (IsCity)
            LockCityImg.Sprite = Picture($"card-locked-{cityID}");
        // The bar belongs to the newest city alone, so ShowKeys runs for no other card.
        Slider.Object.Shown = cityID == WorldTour.Newest;
        if (Slider.Object.Shown)
            ShowKeys();
    }

    void ShowKeys()
    {
        var share = (float)PlayerRuntimeData.PlayerKeysInCity(cityID) / CDManager.Data<LevelInfoTable>().GetMaxLevelInCity(cityID);
        Slider.Value = share;
        // Adding half a percent rounds instead of cutting: 2 keys of 3 give 0.667 + 0.005, shown
        // as 67%, not 66%.
        LockTxt.Text = $"{(int)((share + 0.005f) * 100):D}%";
    }

    public void PlayUnlockAnim(float duration, System.Action? finishCb)
    {
        var whole = Object.Get<Fader>() ?? Object.Add<Fader>();
        LockGoLockImg.Object.ShakeTurn(20, duration / 2);
        // The state changes while the card is invisible: with a duration of 1 it fades out for 0.5
        // seconds, takes its new look and fades in for 0.5. WorldTour.Newest must already include
        // the city, or the card comes back locked.
        Tweens.Line(this)
            .Then(whole.FadeTo(0, duration / 2))
            .Do(ReFreshItemState)
            .Then(whole.FadeTo(1, duration / 2))
            .OnDone(() => finishCb?.Invoke());
    }

    void OnCityClick()
    {
        onClickCallBack?.Invoke(cityID);
        VoiceManager.PlayTouch(true);
    }

    void OnLockClick()
    {
        // The position lets the panel set its bubble level with this card.
        showLockCityCallBack?.Invoke(Object.Position, cityID);
        VoiceManager.PlayTouch(true);
    }

    static Sprite? Picture(string name) => Assets.Load<Sprite>($"art/world/{name}");
}
