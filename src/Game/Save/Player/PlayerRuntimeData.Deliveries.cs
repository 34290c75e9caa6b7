using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

// Upgrades on their way to the restaurant, what was paid last, and the gift for a dollar. All times are the server's UTC.
public static partial class PlayerRuntimeData
{
    const int SoonEnough = 3600;   // a delivery this close comes at once when it is sped up

    public static TempKVInfo curPurchesInfo;

    static DateTime? DueTime(int slotID) => DateText.Read(Read(save => save.DeviceDelivery)?.GetValueOrDefault(slotID));

    static bool IsDue(int slotID) => DueTime(slotID) is { } due && CheckDateExceededUTCTime(due);

    static string After(double seconds) => DateText.Write(Global.GetServerTimeUtc().AddSeconds(seconds));

    // Deliveries
    public static Dictionary<int, string>? GetDeviceDeliveryDic() => Read(save => save.DeviceDelivery ??= []);
    public static bool CheckSingleRestaurantSlotIsDelivery(int slotID) => IsDue(slotID);
    public static bool CheckRestaurantSlotDelivery() => Read(save => save.DeviceDelivery)?.Keys.Any(IsDue) == true;
    public static int GetSingleRestaurantSlotIsDeliveryLeftSec(int slotID) => DueTime(slotID) is { } due ? (int)GetLeftSec(due) : -1;

    public static void StartDeliveryRestaurantSlot(int slotID, int needSec)
    {
        if (GetDeviceDeliveryDic() is not { } deliveries)
            return;
        if (deliveries.TryAdd(slotID, After(needSec)))
            Save();
        else
            Log.Warn($"Delivery {slotID} is on its way already");
    }

    public static void InstallRestaurantSlot(int slotID)
    {
        if (Read(save => save.DeviceDelivery)?.Remove(slotID) == true)
            PlayerNeedSave = true;
        else
            Log.Warn($"Delivery {slotID} cannot be unpacked: it was never ordered");
    }

    public static void ReFreshRestaurantSlotDelivery()
    {
        foreach (var slot in Read(save => save.DeviceDelivery)?.Keys.Where(IsDue).ToList() ?? [])
            InstallRestaurantSlot(slot);
    }

    /// <summary>Halves the time left and answers it; -1 when the delivery is there, or when there is none.</summary>
    public static int SpeedUpSingleRestaurantSlotIsDeliveryLeftSec(int slotID)
    {
        var left = GetSingleRestaurantSlotIsDeliveryLeftSec(slotID);
        var half = left <= SoonEnough ? -1 : left / 2;
        Hurry(slotID, Math.Max(0, half));
        return half;
    }

    public static void SpeedUpSingleRestaurantSlot(int slotID) => Hurry(slotID, 0);

    public static void SpeedUpAllRestaurantSlot()
    {
        foreach (var slot in Read(save => save.DeviceDelivery)?.Keys.ToList() ?? [])
            Hurry(slot, 0);
    }

    // Without a delivery there is nothing to hurry: a new entry would be an upgrade that nobody paid for.
    static void Hurry(int slotID, int seconds)
    {
        if (DueTime(slotID) is not null)
            WriteLater(save => save.DeviceDelivery![slotID] = After(seconds));
    }

    // Purchases
    public static void SetCurPurchesInfo(string _key, float _value) => curPurchesInfo = new() { key = _key, value = _value };
    public static float GetPurchesInfoByKey(string key) => Read(save => save.PurchesInfo)?.GetValueOrDefault(key, -1) ?? -1;
    public static void AddPlayerPaymentTimes() => Write(save => save.PaymentTimes++);
    public static bool CheckPaymentTimesMeetTestConditions() => Read(save => save.PaymentTimes, 0) > 2;

    public static void AddItem2PurchesInfo()
    {
        if (curPurchesInfo is not { key: not (null or "") } bought)
            return;
        Write(save => (save.PurchesInfo ??= [])[bought.key] = bought.value);
        curPurchesInfo.key = "";
    }

    // The gift for a dollar: entry 0 is its state, the others are its grades
    public static void SetOneDollarGiftState(string state) => WriteLater(save => save.OneDollarGiftInfo[0] = state);
    public static bool CheckOneDollarGiftState() => Read(save => save.OneDollarGiftInfo)?.GetValueOrDefault(0) == bool.TrueString;

    public static void SetOneDollarGiftGradeLeftTime(int level, int leftSec)
    {
        if (level != 0)
            WriteLater(save => save.OneDollarGiftInfo[level] = After(leftSec));
    }

    public static double GetOneDollarGiftGradeLeftTime(int level) =>
        DateText.Read(Read(save => save.OneDollarGiftInfo)?.GetValueOrDefault(level)) is { } end ? (end - Global.GetServerTimeUtc()).TotalSeconds : -1;
}
