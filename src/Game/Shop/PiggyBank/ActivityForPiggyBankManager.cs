/*
 * Holds the settings of the bank and the rules for its stock, which itself lives in
 * PlayerRuntimeData. SetPiggyBankInfo reads and checks the settings from the server, then puts
 * them or the stored ones in force, depending on whether the bank was bought.
 * CreatPiggyBankAddition raises the stock and remembers the last deposit for the hub's button to
 * show. Empty is the way out after a payment: it takes the stock, marks the bank as bought and
 * grants the diamonds.
 */
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game.ActivityForPiggyBank;

/// <summary>Wins fill the bank and a purchase breaks it. It closes at its date, unless it was bought once: then it stays for good.</summary>
public partial class ActivityForPiggyBankManager : Singleton<ActivityForPiggyBankManager>
{
    PiggyBankInfo? dataPiggyBank;           // the one in force
    PiggyBankInfo? dataPiggyBankTempInfo;   // the one that came last
    /// <summary>
    /// The stock before the last deposit and what was added, kept only to be shown; an addition of
    /// 0 means that none is waiting.
    /// </summary>
    PiggyBankAddition additionPiggyBank;
    /// <summary>
    /// Set by Use, so that stored settings loaded later by ActLocalInit cannot push out those
    /// already in force.
    /// </summary>
    bool isInitLocalData;

    /// <summary>Of a bank that has not been bought.</summary>
    public double SecondsLeft => GetPiggyBankIsBought() ? 0 : GetPiggyBankClose() - Global.GetServerUTcTimeStamp();

    List<PiggyBankProduct> Tiers => dataPiggyBank?.products ?? [];

    /// <summary>
    /// A bought bank has 0 seconds left, so the purchase must be asked about as well. Without
    /// settings there is no bank at all.
    /// </summary>
    public virtual bool GetPiggyBankState() => dataPiggyBank is not null && (GetPiggyBankIsBought() || SecondsLeft > 0);
    public bool GetPiggyBankIsBought() => PlayerRuntimeData.GetPiggyBankIsBought();
    public virtual int GetPiggyBankMax() => dataPiggyBank?.max ?? 0;
    public int GetPiggyBankRate() => dataPiggyBank?.rate ?? 0;
    /// <summary>
    /// Without settings the maximum is 0, and even an empty bank counts as full; GetPiggyBankState
    /// tells whether there is one.
    /// </summary>
    public bool GetPiggyBankIsFull() => GetPiggyBankStock() >= GetPiggyBankMax();

    public void OpenPanel() => UIManager.OpenPanel(nameof(ActivityForPiggyBankPanel));

    // Tiers

    public int[] GetPiggyBankLimits() => [.. Tiers.Select(static tier => tier.min)];
    /// <summary>
    /// The last tier whose minimum is reached. With 0, 100, 200 and 300, a stock of 150 gives 1 and
    /// 300 gives 3. Without tiers the -1 is raised to 0, and the product is then the default one.
    /// </summary>
    public int TierOf(int stock) => Math.Max(0, Tiers.FindLastIndex(tier => tier.min <= stock));
    public PiggyBankProduct GetPiggyBankProduct(int stock) => Tiers.ElementAtOrDefault(TierOf(stock));

    public void GetPiggyBankProduct(int stock, out string? name, out int min, out int textId)
    {
        var tier = GetPiggyBankProduct(stock);
        (name, min, textId) = (tier.name, tier.min, tier.textId);
    }

    // Deposits

    public virtual int GetPiggyBankAddCount() => GameModeBase.LevelInfo switch
    {
        { levelType: (int)LevelType.LT_Normal, subLvl: 2 } => 20,
        { levelType: (int)LevelType.LT_Normal, subLvl: 3 } => 25,
        _ => 15,
    };

    public virtual void CreatPiggyBankAddition(int value)
    {
        var stock = GetPiggyBankStock();
        // Only what still fits goes in: 15 on top of 290 with a maximum of 300 adds 10. A full
        // bank takes nothing and leaves the remembered deposit alone.
        var added = Math.Min(GetPiggyBankMax() - stock, value);
        if (added <= 0)
            return;
        SetPiggyBankStock(stock + added);
        // Replaces a deposit not yet shown, so after two wins only the second is counted up; the
        // stock holds both.
        additionPiggyBank = new(stock, added);
    }

    public void GetPiggyBankAddition(out int original, out int addition) => (original, addition) = additionPiggyBank;
    public bool GetPiggyBankAdditionStatus() => additionPiggyBank.addition != 0;
    public void ClearPiggyBankAddition() => additionPiggyBank = default;

    /// <summary>Before the deposit.</summary>
    public void SetPiggyBankRemoteConfigReached(int increment)
    {
        var stock = GetPiggyBankStock();
        // Minimums rise strictly, so a different one means a different tier: 95 and 15 make 110,
        // which crosses 100 and is recorded, while 110 and 15 stay within the tier. The sum is not
        // capped at the maximum.
        var reached = GetPiggyBankProduct(stock + increment).min;
        if (reached != 0 && reached != GetPiggyBankProduct(stock).min)
            DataAnalysis.RecordPiggyBankReached(stock + increment);
    }

    // Breaking it

    public void SetPiggyBankPurchased() => DataAnalysis.RecordPiggyBankPurchased(GetPiggyBankStock());

    public void SetPiggyBankIsBought()
    {
        PlayerRuntimeData.SetPiggyBankIsBought();
        // The purchase is the moment at which settings of another model may replace the stored
        // ones without being forced.
        CheckUpdatePiggyBankInfo(isPurchase: true);
    }

    /// <summary>The bank has been paid for: all that it holds is the player's, and saved. Answers with how much that is.</summary>
    public int Empty()
    {
        // Taken before anything is reset. The record of the purchase also reads the stock, so it
        // too must come before the 0.
        var stock = GetPiggyBankStock();
        SetPiggyBankPurchased();
        SetPiggyBankIsBought();
        SetPiggyBankStock(0);
        // Otherwise the hub's button would still count up a win that has just been paid out.
        ClearPiggyBankAddition();
        PackSale.Grant([new((int)EProp.EP_PropDiamonds, stock)]);
        return stock;
    }

    // Its settings

    public void ActLocalInit()
    {
        // Only a bought bank may start from its stored settings; any other waits for the server to
        // send some.
        if (GetPiggyBankIsBought() && !isInitLocalData)
            Use(GetPiggyBankInfo());
    }

    public void SetPiggyBankInfo(string value)
    {
        // A refused value changes nothing: the bank goes on with the settings it has.
        if (Read(value) is not { } info)
            return;
        dataPiggyBankTempInfo = info;
        if (GetPiggyBankIsBought())
        {
            // A bought bank keeps to its stored settings. The new ones replace them first only if
            // nothing is stored, or if the model differs and they are forced; otherwise they wait
            // for the next purchase.
            CheckUpdatePiggyBankInfo(isPurchase: false);
            Use(GetPiggyBankInfo());
        }
        else
        {
            Use(info);
            var close = GetTimestamp(info.endDate!);
            // The closing date tells one bank from another: the same date sent again lets the
            // present bank run on, a new date begins another.
            if (close != GetPiggyBankClose())
                Begin(close, info);
        }
        ActivityPanelNew.OnMap?.ActivityForPiggyBankInit();
        ActivityPanelNew.OnMap?.ActivityForPiggyBankRefresh();
    }

    /// <summary>
    /// Needs received settings. With nothing stored that is enough; otherwise the models must
    /// differ, and it takes a purchase or the force flag.
    /// </summary>
    public bool CheckIsNeedUpdatePiggyBankInfo(bool isPurchase) => dataPiggyBankTempInfo is { } received
        && (GetPiggyBankInfo() is not { } stored || (received.model != stored.model && (isPurchase || received.isForce)));

    public void CheckUpdatePiggyBankInfo(bool isPurchase)
    {
        if (!CheckIsNeedUpdatePiggyBankInfo(isPurchase))
            return;
        PlayerRuntimeData.SetPiggyBankInfo(dataPiggyBankTempInfo!);
        // A forced change may lower the maximum: 280 diamonds under a new maximum of 250 become
        // 250. After a purchase this is left out, because Empty sets the stock to 0 anyway.
        if (!isPurchase && GetPiggyBankStock() > dataPiggyBankTempInfo!.max)
            SetPiggyBankStock(dataPiggyBankTempInfo.max);
    }

    public double GetTimestamp(string time) => (RemoteValue.DateOf(time) - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// Counts as initialised even when the settings are null.
    /// </summary>
    void Use(PiggyBankInfo? info) => (dataPiggyBank, isInitLocalData) = (info, true);

    void Begin(double close, PiggyBankInfo info)
    {
        CreatePiggyBankData(close, info);
        ClearPiggyBankAddition();
    }

    static PiggyBankInfo? Read(string value)
    {
        try
        {
            // The JSON word null gives no object; it is thrown as an error so that it ends in the
            // same log line as every other fault.
            var info = JsonSerializer.Deserialize<PiggyBankInfo>(value) ?? throw new JsonException("it is empty");
            return FaultOf(info) is { } fault ? throw new JsonException(fault) : info;
        }
        catch (JsonException error)
        {
            DataAnalysis.RecordLogMessage($"PiggyBank  value is not valid :  {value}  in ActivityForPiggyBankManager   SetPiggyBankInfo() ({error.Message})");
            return null;
        }
    }

    static string? FaultOf(PiggyBankInfo info)
    {
        var end = RemoteValue.DateOf(info.endDate);
        if (info.startDate is not null && RemoteValue.DateOf(info.startDate) >= end)
            return "it ends before it begins";
        // The first tier catches every stock from 0 up, and the second gives the least amount at
        // which the bank can be broken.
        if (info.products is not [{ min: 0 }, _, ..] tiers)
            return "it needs two tiers, the first from 0";
        // TierOf depends on this order. 0, 100, 100 is refused, and so is a last tier of 300 with
        // a maximum of 250, which no stock could reach.
        if (tiers.Zip(tiers.Skip(1)).Any(static pair => pair.First.min >= pair.Second.min) || tiers[^1].min > info.max)
            return "its tiers do not rise up to \"max\"";
        // The first tier may lack a product, since the panel sells nothing while its minimum is 0.
        return tiers.Skip(1).Any(static tier => string.IsNullOrEmpty(tier.name)) ? "a tier has no product" : null;
    }

    [DebugCommand("Piggy bank: run for a week, with so many diamonds")]
    public static void Try(int stock)
    {
        var end = DateText.Write(Global.GetServerTimeUtc().AddDays(7));
        Instance.SetPiggyBankInfo($$"""
            { "endDate": "{{end}}", "model": 1, "rate": 2, "max": 300, "products": [
              { "min": 0, "textId": 208501 }, { "name": "piggybank1", "min": 100, "textId": 208502 },
              { "name": "piggybank2", "min": 200, "textId": 208503 }, { "name": "piggybank3", "min": 300, "textId": 208504 }] }
            """);
        // Comes after the settings, as the clamp needs the maximum in force; for a bought bank
        // that can be the stored one instead of 300. The map is then refreshed again to show the
        // new stock.
        SetPiggyBankStock(Math.Clamp(stock, 0, Instance.GetPiggyBankMax()));
        ActivityPanelNew.OnMap?.ActivityForPiggyBankRefresh();
    }
}
