/*
 * Counts losses and, at the third in a row, stores a record with the device to upgrade, its level
 * and an end time; progress, total and time left are then read from that record. The panel takes
 * shares and states from here, and a finished video is counted by SetCurAdsIndex. Closing the
 * panel leads through CheckWhenPanelClose to the upgrade, if the gold suffices, and to a reset
 * once the shares are used up. CheckNeedAutoShow, called on arrival, shows what still waits.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>Help for a player who keeps losing and is short of gold: six videos pay for one upgrade.</summary>
public partial class WatchAdsGetGoldActivity : Singleton<WatchAdsGetGoldActivity>
{
    public const string ACTIVITY_PANEL_NAME = "WatchAdsGetGoldPanel";
    public const int Shares = 6;

    const int LeastKeys = 16;
    const int LossesInARow = 3;
    const int LevelsPerBuilding = 10;

    /// <summary>
    /// An offer begun at noon runs until midnight, and another can begin from the following noon.
    /// </summary>
    static readonly TimeSpan length = TimeSpan.FromHours(12), pause = TimeSpan.FromHours(12);

    /// <summary>The share that was just taken and still waits for its tick.</summary>
    public int LastAdsIndex = -1;

    /// <summary>Videos since the panel was last closed.</summary>
    public int Consecutive;

    int failedTimes;
    (int Device, int Level) paidUpgrade;   // in another city: its map shows it

    static MachineInfoTable Machines => CDManager.Data<MachineInfoTable>();
    static DateTime Now => Global.GetServerTimeUtc();

    public int AdsProgress => LoadLocalSaveData().AdsProgress;
    public int TargetDeviceID => LoadLocalSaveData().TargetDevice;
    /// <summary>
    /// Reckoned with the level stored at the start, not the present one, so the promise stays the
    /// same if the device is upgraded meanwhile.
    /// </summary>
    public int TotalGold => Math.Max(0, Machines.GetDeviceUpgradeGold(TargetDeviceID, GetDeviceLocalLevel()));

    DateTime? endTime => DateText.Read(LoadLocalSaveData().EndTime);

    /// <summary>Always that of the present record, which a cloud copy may have replaced.</summary>
    public WatchAdsData LoadLocalSaveData() => PlayerRuntimeData.GetWatchAdsActivityData() ?? new();

    /// <summary>
    /// Without an end time the comparison is false, so no record means no offer.
    /// </summary>
    public bool CheckActivityIsActive() => endTime > Now;
    /// <summary>
    /// While an offer runs, Now - end is negative, so this one test rules out both the running
    /// offer and the pause after it.
    /// </summary>
    public bool CheckActivityCanActivated() => endTime is not { } end || Now - end >= pause;
    public TimeSpan GetLeftTime() => endTime - Now ?? TimeSpan.Zero;
    public int GetDeviceLocalLevel() => LoadLocalSaveData().DeviceLV;

    /// <summary>Small and larger shares take turns; the last one is all that is left.</summary>
    public static int ShareOf(int total, int index)
    {
        // A total of 1000 gives large 166 and small 116, so the row is 116, 166, 116, 166, 116 and
        // 320. Below 6 both are 0, and the last share holds everything.
        var (large, small) = (total / Shares, total / Shares * 7 / 10);
        if (index == Shares - 1)
            return total - 3 * small - 2 * large;
        return index % 2 == 0 ? small : large;
    }

    // How it begins

    public void SetFailedCount(bool isWin)
    {
        // Results that end here leave the count as it was; even a win does not clear it.
        if (AdvertisingData.Instance.CheckIsRemoveAds() || PlayerRuntimeData.PlayerKeysInCity(1) < LeastKeys || !CheckActivityCanActivated())
            return;
        failedTimes = isWin ? 0 : failedTimes + 1;
        // Three or more, not exactly three: if no upgrade fits now, each further loss tries again.
        if (failedTimes >= LossesInARow)
            ActivatedWatchAdsActivity();
    }

    public void ActivatedWatchAdsActivity()
    {
        if (!CheckCanEnabledActivity(out var device))
        {
            Log.Info("No gold is offered for videos: there is no upgrade that the player cannot pay");
            return;
        }
        PlayerRuntimeData.CreateNewWatchAdsGetGoldData(new()
        {
            EndTime = DateText.Write(Now + length),
            TargetDevice = device,
            DeviceLV = LevelOf(device),
            NeedOpen = true,
        });
    }

    public int GetCurrentCanSelectShopType()
    {
        var city = PlayerRuntimeData.CanSelectWorld();
        return CDManager.Data<LevelInfoTable>().GetRestaurantFromMainLevel(city, PlayerRuntimeData.PlayerCanSelectedMaxLevel(city, false));
    }

    /// <summary>
    /// The device may be set although the answer is false, namely when the player can already pay;
    /// use it only with true.
    /// </summary>
    public bool CheckCanEnabledActivity(out int deviceId)
    {
        deviceId = 0;
        var city = PlayerRuntimeData.CanSelectWorld();
        var level = PlayerRuntimeData.PlayerCanSelectedMaxLevel(city, false);
        // Rounded up to a full ten: level 13 gives 20, level 20 gives 20, level 21 gives 30. With
        // that many keys there is no offer.
        var keysForNextBuilding = (level + LevelsPerBuilding - 1) / LevelsPerBuilding * LevelsPerBuilding;
        if (PlayerRuntimeData.PlayerKeysInCity(city) >= keysForNextBuilding || NextUpgrade() is not { Price: > 0 } upgrade)
            return false;
        deviceId = upgrade.Device;
        Log.Info($"{LanguageManager.Instance.GetText(Machines.GetMachineNameID(deviceId))} would be upgraded for {upgrade.Price} gold");
        return PlayerRuntimeData.GetGoldsOfCity(city) < upgrade.Price;
    }

    (int Device, int Recommended, int Price)? NextUpgrade()
    {
        (int Device, int Recommended, int Price)? best = null;
        foreach (var machine in Machines.GetMachinesByRegion(GetCurrentCanSelectShopType()))
        {
            var level = LevelOf(machine.id);
            if (level < 1 || level >= machine.portions.Count)
                continue;
            // Both lists are read at level - 1. A missing entry counts as 0, and if the chosen
            // price is 0, no offer is made.
            var recommended = level == 1 ? machine.minLevel : machine.recomLevels.ElementAtOrDefault(level - 1);
            var price = machine.upgradeGold.ElementAtOrDefault(level - 1);
            // A later machine wins only if it is recommended no later and costs less: after (5,
            // 300), one with (7, 100) is passed over and one with (5, 200) is taken.
            if (best is not { } other || (recommended <= other.Recommended && price < other.Price))
                best = (machine.id, recommended, price);
        }
        return best;
    }

    static int LevelOf(int device) => PlayerRuntimeData.PlayerDeviceLevel(Machines.GetDeviceRegion(device), Machines.GetDeviceIDFromTableID(device));

    public void CheckNeedAutoShow()
    {
        ShowPaidUpgrade();
        if (!LoadLocalSaveData().NeedOpen)
            return;
        PlayerRuntimeData.SetWatchAdsGetGoldHasOpen(false);
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(ACTIVITY_PANEL_NAME, null, null, -1);
    }

    // How it goes on and ends

    public void SetCurAdsIndex()
    {
        // Read before storing, because the old progress is the index of the share just taken: with
        // 2 taken, index 2 gets the tick and progress becomes 3.
        var taken = AdsProgress;
        if (PlayerRuntimeData.SetWatchAdsGetGoldCurIndex(taken + 1))
            LastAdsIndex = taken;
    }

    public void CheckWhenPanelClose()
    {
        Consecutive = 0;
        // Noted before CheckNeedHideEnterBtn, whose reset replaces the record that names the
        // device.
        paidUpgrade = (TargetDeviceID, GetDeviceLocalLevel());
        ShowPaidUpgrade();
        CheckNeedHideEnterBtn();
    }

    void ShowPaidUpgrade()
    {
        var (device, level) = paidUpgrade;
        var city = Machines.GetDeviceCity(device);
        // In another city the pair is kept, and CheckNeedAutoShow tries again on a later arrival.
        if (device == 0 || PlayerRuntimeData.PlayerSelectedWorld != city)
            return;
        // Emptied before the checks, so an upgrade already made or still too dear is not brought
        // up again.
        paidUpgrade = default;
        if (LevelOf(device) == level && PlayerRuntimeData.GetGoldsOfCity(city) >= Math.Max(0, Machines.GetDeviceUpgradeGold(device, level)))
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData($"DeviceUpgradePanel_{Machines.GetDeviceRegion(device)}", null, null, -1);
    }

    public void CheckNeedHideEnterBtn()
    {
        if (AdsProgress < Shares)
            return;
        ResetLocalData();
        UIManager.GetExistencePanelByName<ActivityPanelNew>("ActivityPanelNew")?.RefreshInfo();
    }

    public void ResetLocalData()
    {
        // An end of now stops the offer and starts the pause in one go.
        PlayerRuntimeData.CreateNewWatchAdsGetGoldData(new() { EndTime = DateText.Write(Now) });
        failedTimes = 0;
    }
}
