/*
 * Takes the arrival on a city map through its order: a congratulation if one is due, the ship, a
 * new restaurant, then the panels that open by themselves. CheckCompletRestauant goes straight to
 * CheckShipMoveAndBeginGuide or leaves that to CongratulateRestCompletHandle. From there the
 * ship's own voyage or ShowNewShop leads to BeginPanels, which leaves the queue alone when a
 * building appears first or the city box is shown.
 */
namespace Tobrellan.Game;

// What happens on the map before the player may touch it: the ship sails and a restaurant appears.
public partial class MainSceneManager
{
    bool IsNewShopUnlock;

    /// <summary>A finished restaurant is celebrated before the ship sails on.</summary>
    public void CheckCompletRestauant()
    {
        if (PlayerRuntimeData.sCongratulateRestaurant > 0)
            isContratulateRestOpen = true;
        else
            CheckShipMoveAndBeginGuide();
    }

    public void CongratulateRestCompletHandle()
    {
        // Only a voyage that was put off starts here; otherwise CheckCompletRestauant has already
        // started it.
        if (isContratulateRestOpen)
            CheckShipMoveAndBeginGuide();
        isContratulateRestOpen = CongratulateRestaurantFlag = false;
    }

    public void StartCheckOpenPanel() => CanStartLoginedHandle = true;

    public void CheckShipMoveAndBeginGuide()
    {
        var ship = ShipMoveManager.Instance.Live();
        // Added before Init, after which the ship can already be under way.
        ship?.StartMoveEventHandle.Add(RewardWhenShipLeaves);
        ship?.Init(CurrentCityID);
        MultiPanelCtrl.Instance.InitAutoOpenData();
        if (UIManager.GetExistencePanelByName<BeginnerGuidePanel>("BeginnerGuidePanel") is { IsOpened: true } lesson)
            lesson.SetBGMaskImgColor(Color.Black.WithAlpha(0));
        Global.IsFirstEnterMap = false;
        if (ship is { IsStart: true })
        {
            CanStartLoginedHandle = true;
            ship.AddMoveEndCallback(() => After(0.01, () => BeginPanels(false)));
        }
        else
        {
            IsNewShopUnlock = CheckIsDeblockingNewShopType();
            if (IsNewShopUnlock && ship is not null)
                ship.StartShipMove(true, ShowNewShop);
            // ShowNewShop runs at the voyage's end if one has started, and here if there is no
            // ship or it stays where it is.
            if (ship is not { IsStart: true })
                ShowNewShop();
        }
        mLastCheckActPanel = 0;
        if (CheckGuide())
            After(0.5, nameof(OpenLastGoldsExchangeActivity));
    }

    /// <summary>The player's keys reach a restaurant that the ship has not seen yet.</summary>
    public bool CheckIsDeblockingNewShopType()
    {
        var (lies, newest) = (PlayerRuntimeData.ShipShopType(), PlayerRuntimeData.PlayerCanSelectShopType());
        // Written even when the answer is no; ShowNewShop finds its building by it.
        Global.LastCanSelectShopType = lies;
        if (lies == newest)
            return false;
        // One call uses the flag up, and it skips the two checks below. Without it, a ship at 4
        // and keys that reach 5 give true, unless 5 is the city's first restaurant.
        if (Global.IsPassedMaxLevel)
        {
            Global.IsPassedMaxLevel = false;
            return true;
        }
        if (lies >= newest)
        {
            Log.Warn("deblocking new shop error");
            return false;
        }
        return newest != Levels.GetFirstRestaurant(CurrentCityID);   // that one comes with the ship's entry
    }

    void ShowNewShop()
    {
        CanStartLoginedHandle = true;
        var building = IsNewShopUnlock ? GetCityBuildingByShopId(Global.LastCanSelectShopType) : null;
        var appears = building is { isDelayShowAnim: true };
        if (appears)
        {
            TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "Building", false, true);
            TouchEventsManager.SetMoveable(TouchEventsType.Map, "Building", false);
            building!.PlayRestaurantAppearAnim();
        }
        // For an appearing building BeginPanels only sets AfterForceEvent and opens no panel.
        After(0.01, () => BeginPanels(appears));
    }

    void BeginPanels(bool buildingComesFirst)
    {
        AfterForceEvent = true;
        if (!buildingComesFirst && !isShowCityBox)
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }
}
