/*
 * Puts the events of entering the map in order, so that they do not cover each other.
 * CheckCompletRestauant either waits for the restaurant's celebration or goes on to
 * CheckShipMoveAndBeginGuide. From there the ship's voyage leads to ShowNewShop, and BeginPanels
 * opens the automatic panels unless a new building or the city's reward comes first.
 * PlayCityPassedAnimation holds the reward for a whole city, and isShowCityBox keeps the other
 * panels back until its callback has run.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What happens on the map before the player may touch it: the ship sails, a restaurant appears, a city is celebrated.
public partial class MainSceneManager
{
    const string PassedPanel = "CongratulatePassedLevel";
    const int CityPassedBox = 8100225;
    const int LastCity = 16;
    const int MoreCitiesSoon = 200259;
    const int FirstCityName = 310001;

    bool IsNewShopUnlock;

    /// <summary>A finished restaurant is celebrated before the ship sails on.</summary>
    public void CheckCompletRestauant()
    {
        // Without the panel nobody would call CongratulateRestCompletHandle, so the ship goes on
        // at once.
        if (PlayerRuntimeData.sCongratulateRestaurant > 0 && Assets.Has($"UIWindow/{PassedPanel}"))
            isContratulateRestOpen = true;
        else
            CheckShipMoveAndBeginGuide();
    }

    public void CongratulateRestCompletHandle()
    {
        if (isContratulateRestOpen)
            CheckShipMoveAndBeginGuide();
        isContratulateRestOpen = CongratulateRestaurantFlag = false;
    }

    public void CheckShipMoveAndBeginGuide()
    {
        var ship = ShipMoveManager.Instance.Live();
        ship?.Init(CurrentCityID);
        MultiPanelCtrl.Instance.InitAutoOpenData();
        Global.IsFirstEnterMap = false;
        // The ship is already sailing: the panels wait for its arrival, and no new restaurant is
        // looked for.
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
            // With no ship, or one that did not set off, its callback cannot be relied on, so the
            // next step is called directly.
            if (ship is not { IsStart: true })
                ShowNewShop();
        }
        mLastCheckActPanel = 0;
        CheckGuide();
        After(0.5, nameof(OpenLastGoldsExchangeActivity));
    }

    /// <summary>The player's keys reach a restaurant that the ship has not seen yet.</summary>
    public bool CheckIsDeblockingNewShopType()
    {
        var (lies, newest) = (PlayerRuntimeData.ShipShopType(), PlayerRuntimeData.PlayerCanSelectShopType());
        // The ship's own shop type, not the newest; ShowNewShop finds its building by this global.
        Global.LastCanSelectShopType = lies;
        if (lies == newest)
            return false;
        // Passing the last level counts once, whichever of the two types is higher.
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
        // From 2 to 3 is a new restaurant; from 4 to 5 is not, as types 1 and 5 are left out.
        return newest is not (1 or 5);
    }

    public void CheckBuildingUnlockTutorial()
    {
        var keys = PlayerRuntimeData.PlayerKeys();
        foreach (var building in buildings)
        {
            // Equal, not at least: with 3 keys only a building that asks for 3 starts the lesson.
            if (building.buildingType == CityBuilding.BuildingType.BT_Building && building.unlockLevel == keys)
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CanUnlockBuilding, 1, building.Object);
        }
    }

    /// <summary>Every key of the city is won. The reward is the player's before it is shown.</summary>
    public void PlayCityPassedAnimation()
    {
        var prizes = CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(CityPassedBox) ?? [];
        PlayerRuntimeData.GetBonusItem(CityPassedBox);
        PlayerRuntimeData.Save();
        if (UIManager.CreatePanel("CityPassRewardPanel", null) is not CityPassRewardPanel panel)
        {
            // BeginPanels holds the panels back while this is set, and without the reward panel no
            // callback would clear it.
            isShowCityBox = false;
            return;
        }
        // Two lists in the same order, items and their params. City 4 takes text 310005 and
        // BigIcon_5; from city 16 on, the text and the picture for more cities stand in.
        panel.FillInfo(prizes.ConvertAll(static prize => prize.itemId), prizes.ConvertAll(static prize => prize.param),
            CurrentCityID >= LastCity ? MoreCitiesSoon : FirstCityName + CurrentCityID, GetNextCitySprite(), () =>
            {
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.CityPassed, CurrentCityID);
                isShowCityBox = false;
                MultiPanelCtrl.Instance.CheckAutoOpenPanel();
            });
        panel.Open();
        panel.FireworkPsStop();
    }

    public Sprite? GetNextCitySprite()
    {
        var path = CurrentCityID >= LastCity
            ? "Assets/Common/Textures/Icons/City/Common/comeSoon.png"
            : $"Assets/Extend/Texture/UnlockCityIcons/Textures/BigIcon_{CurrentCityID + 1}.png";
        return Assets.Has(path) ? AssetsManager.LoadSpriteFromSpriteAtlas(path) : null;
    }

    void ShowNewShop()
    {
        CanStartLoginedHandle = true;
        if (IsNewShopUnlock && GetCityBuildingByShopId(Global.LastCanSelectShopType) is { } building)
        {
            // The map can be neither tapped nor moved while the restaurant appears.
            TouchEventsManager.SetEventsEnable(TouchEventsType.Map, "Building", false, true);
            TouchEventsManager.SetMoveable(TouchEventsType.Map, "Building", false);
            building.PlayRestaurantAppearAnim();
        }
        After(0.01, () => BeginPanels(IsNewShopUnlock));
    }

    void BeginPanels(bool buildingComesFirst)
    {
        // Set even when the panels have to wait for the building.
        AfterForceEvent = true;
        if (!buildingComesFirst && !isShowCityBox)
            MultiPanelCtrl.Instance.CheckAutoOpenPanel();
    }

    void CheckGuide()
    {
        var guide = BeginnerGuideManager.Instance;
        guide.CheckForceBind();
        if (!ShipIsMoving)
            guide.CheckBeginYachtTutorial();
        // One lesson at a time: the triggers below are not tried while one is open.
        if (BeginnerGuideManager.IsTutorialOpening)
            return;
        guide.CheckTutorial(TriggerType.TicketCount);
        guide.CheckTutorial(TriggerType.LevelUsable);
        guide.CheckTutorial(TriggerType.FindKey);
        // The second building's tip, or null if the city has fewer than two.
        guide.CheckTutorial(TriggerType.KeyFlyLandmark, null, buildings.ElementAtOrDefault(1)?.BuildingTip);
    }
}
