using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What the map says about the kitchens: deliveries that have come, and advice after a lost level.
public partial class MainSceneManager
{
    const int minGapValue = 3;
    const string DeliveryPanel = nameof(InstallRestaurantSlotPanel);

    public static bool IsDeliveryDue => Global.isFirstEnterCity && PlayerRuntimeData.CheckRestaurantSlotDelivery();

    /// <summary>What was delivered while the game was closed is unpacked on the first map.</summary>
    public void CheckAutoInstallRestaurantSlotPanel()
    {
        var isDue = IsDeliveryDue;
        Global.isFirstEnterCity = false;
        if (!isDue)
            return;
        Queue(DeliveryPanel, "isFirstEnterGame", true);
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(DeliveryPanel, false);   // a lesson on this map comes before it, not instead
    }

    /// <summary>Better ingredients earn more gold, better devices help with every other goal but time.</summary>
    public void CheckAutoShowUpgradePanel()
    {
        if (PlayerRuntimeData.GameResult != PlayerRuntimeData.EGameResult.GameFailed
            || GameModeBase.LevelInfo is not { Goal: not (GoalType.ForTime or GoalType.Undefined) } lost || !lost.IsCityLevel())
            return;
        var wantsDevices = lost.Goal != GoalType.ForGolds;
        if (UpgradesMissed(wantsDevices, lost.region, lost.lvl) >= minGapValue)
            Queue($"DeviceUpgradePanel_{lost.region}", "openDevicePage", wantsDevices);
    }

    /// <summary>What comes to the newest kitchen after its first day is unveiled on the shelves.</summary>
    public void RefreshHasAni()
    {
        foreach (var wares in (Wares[])[Wares.Ingredients, Wares.Devices])
        {
            foreach (var id in wares.IdsOf(PlayerRuntimeData.PlayerCanSelectShopType()))
            {
                if (wares.FirstUsableLevel(id) % 10 != 1 && !DeviceUpgradePanel.UnlockItemIDs.Contains(id))
                    DeviceUpgradePanel.UnlockItemIDs.Add(id);
            }
        }
    }

    static int UpgradesMissed(bool ofDevices, int shop, int level)
    {
        var wares = Wares.Of(ofDevices);
        var missed = 0;
        foreach (var id in wares.IdsOf(shop))
        {
            var advice = ofDevices
                ? CDManager.Data<MachineInfoTable>().GetMachineRecomLevelsByID(id)
                : CDManager.Data<IngredientInfoTable>().GetIngredientRecomLevelsByID(id);
            if (advice.FindLastIndex(from => from <= level) is >= 1 and var step)
                missed += Math.Max(0, step + 2 - wares.Level(shop, id % 100));
        }
        return missed;
    }

    static void Queue(string panel, string key, bool value) =>
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(panel, new UIParam().SetSingParam(key, value), null, -1);
}
