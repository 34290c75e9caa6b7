/*
 * Lets a developer put the package on sale and move it through its days without waiting. Time
 * passes by moving the stored dates back while the server clock stays as it is, so the normal date
 * checks give the later state. Both routes close an open panel first and end in Changed, which
 * reloads the fields from the save.
 */
using static Tobrellan.Game.PlayerRuntimeData;

namespace Tobrellan.Game;

// For the developer panel.
public partial class GrowthPackageDataMgr
{
    const int TestSaleDays = 5;

    static GrowthPackageBasicData TestPeriod => new()
    {
        title = "00000",
        productId = "dailyloginpack",
        discount = 80,
        basicRewardId = 100401,
        basicRewardCount = 650,
        dailyRewardAmountList = [50, 20, 20, 20, 20, 20, 20, 20, 20, 50],
        finalRewardIdsList = [100204, 100206, 100304],
        finalRewardAmountList = [1, 1, 1],
    };

    [DebugCommand("Growth package: put it on sale")]
    public void ResetData()
    {
        GetSaveDataRef();
        // A period already in the save is sold again with new dates; TestPeriod serves only when
        // there is none.
        var period = hasData ? GetGrowthPackageBasicData()! : TestPeriod;
        (period.startDate, period.endDateForPurchase) = (DateText.Write(Now), DateText.Write(Now.AddDays(TestSaleDays)));
        ClosePanel();
        Begin(period);
    }

    [DebugCommand("Growth package: let days pass")]
    public void ChangeDayTest(int days) => LetPass(TimeSpan.FromDays(days), claims: false);

    [DebugCommand("Growth package: let seconds pass")]
    public void ChangeSecondTest(int seconds) => LetPass(TimeSpan.FromSeconds(seconds), claims: false);

    /// <summary>
    /// Before the purchase this passes a zero span, so the sale's end stays where it is.
    /// </summary>
    [DebugCommand("Growth package: let days pass, all claimed")]
    public void ChangeDayAndReceivedTest(int days) => LetPass(TimeSpan.FromDays(GetIsPurchasedBasicReward() ? days : 0), claims: true);

    [DebugCommand("Growth package: let seconds pass, all claimed")]
    public void ChangeSecondAndReceivedTest(int seconds) => LetPass(TimeSpan.FromSeconds(seconds), claims: true);

    void LetPass(TimeSpan time, bool claims)
    {
        GetSaveDataRef();
        if (!hasData)
            return;
        ClosePanel();
        if (!IsPurchasedBasicReward)
        {
            Changed(DebugSetPurchaseEndDate(EndDateForPurchase - time));
            return;
        }
        var bought = BuyBasicRewardDate - time;
        // Marks days from the current one up to, but not including, the new one. Bought today and
        // moved by 6, the new day is 7: days 1 to 6 are written and day 7 is left to claim.
        for (var day = GetCurrentDay(); claims && day < Math.Min(GetTimeDuration(bought), Days); day++)
            SetReceivedDailyReward(day);
        Changed(SetPurchasedBasicReward(bought));
    }

    static void ClosePanel()
    {
        if (UIManager.CheckPanelOpeningByName(CommonDefine.Common.GrowthPackagePanel))
            UIManager.ClosePanel(CommonDefine.Common.GrowthPackagePanel);
    }
}
