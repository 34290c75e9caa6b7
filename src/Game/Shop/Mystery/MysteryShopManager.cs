/*
 * Puts the merchant on the map and moves him through arriving, idling, being clicked and leaving.
 * Init loads him at the place that the city's record gives and registers this object's animation
 * method in MysteryShopAnimStatue. OnFrame sends him off when his time or the sale is over; when
 * the leaving clip ends, Vanish destroys him and calls Init, which sets him up elsewhere if the
 * sale goes on.
 */
using static Tobrellan.Game.BeCtrlMysteryShopManager;

namespace Tobrellan.Game;

/// <summary>The merchant on a city's map. He stands at one of the places below this object, and flies to another when his time is up.</summary>
public partial class MysteryShopManager : Component
{
    const string Template = "Assets/Common/Prefab/Map/MysteryShop.prefab";
    const float LookSeconds = 0.6f;

    MysteryShopCityInfo cityInfo = new();
    ClipPlayer? shopAnim;
    Button? shopButton;
    string lastAnim = "";

    /// <summary>Null while he is not on the map, or leaving it.</summary>
    public static SceneObject? Merchant => MysteryShopAnimStatue?.Target is MysteryShopManager { lastAnim: not AnimStringLeave } shop ? shop.shopButton.Live()?.Object : null;

    /// <summary>
    /// In whole seconds like the time of the next move, so he leaves in the first full second after
    /// it.
    /// </summary>
    static double Now => Math.Floor(SalePacks.Now);

    public override void OnFirstFrame() => Init();

    public override void OnFrame()
    {
        // Leaving is checked here too, or Leave would run again on each frame of the clip.
        if (shopButton.Live() is not null && lastAnim != AnimStringLeave && (Now > cityInfo.refreshTime || Now > GetMysteryShopEndTime()))
            Leave();
    }

    public void Init()
    {
        if (!IsMysteryShopCome || Object.Count == 0)
            return;
        RefreshMysteryShopCityRecord(PlayerRuntimeData.PlayerSelectedWorld, Object.Count, out cityInfo);
        (MysteryShopAnimStatue, lastAnim) = (RefreshMysteryShopAnimStatus, "");
        if (AssetsManager.LoadInstance(Template, Object[cityInfo.posIndex]) is not { } merchant)
            return;
        merchant.Name = "MysteryShop";
        shopAnim = merchant.Child("Status")!.Get<ClipPlayer>();
        shopButton = merchant.Get<Button>()!;
        shopButton.Click.Add(Trade);
        // When this clip ends, idling follows by itself.
        RefreshMysteryShopAnimStatus("arrive");
        ActivityPanelNew.OnMap?.RefreshInfo();
    }

    /// <summary>Brings him into view.</summary>
    public static void Find()
    {
        if (Merchant is not { } merchant)
            return;
        CameraHandle.Instance.Live()?.MoveToTarget(merchant, LookSeconds);
        RefreshMysteryShopAnimStatus2Click();
    }

    public void RefreshMysteryShopAnimStatus(string status)
    {
        // Nothing may cut the leaving short: another clip would take the place of the one whose
        // end calls Vanish. Init clears lastAnim for the next arrival.
        if (lastAnim == AnimStringLeave)
            return;
        lastAnim = status;
        shopAnim.Live()?.Play(status, done: status == AnimStringLeave ? Vanish : RefreshMysteryShopAnimStatus2Idle);
    }

    void Trade()
    {
        VoiceManager.PlayTouch(true);
        OpenMysteryMerchPanel(GetMysteryShopGiftName());
        RefreshMysteryShopAnimStatus2Click();
    }

    void Leave()
    {
        // No trade can be opened while he flies off.
        shopButton!.Usable = false;
        shopButton.Child("Shadow")!.Shown = false;
        RefreshMysteryShopAnimStatus(AnimStringLeave);
    }

    void Vanish()
    {
        shopButton!.Object.Destroy();
        // The sale must be dropped before Init, which then finds that he no longer comes and
        // leaves the map empty.
        if (Now > GetMysteryShopEndTime())
            RemoveRemoteCtrlSalePackTempInfo(GetMysteryShopGiftName());
        Init();
    }
}
