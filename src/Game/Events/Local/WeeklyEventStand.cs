namespace Tobrellan.Game;

/// <summary>A weekly event that has begun an hour ago, for stages, pictures and tests.</summary>
public static class WeeklyEventStand
{
    static string Start => DateText.Write(Global.GetServerTimeUtc().AddHours(-1));
    static string End => DateText.Write(Global.GetServerTimeUtc().AddHours(47));

    public static int StockResults => StockExchange.StockExchangeManager.Instance.GetWaitDrawList()?.Count ?? 0;

    public static void BeginBurger(int score = 0, int shown = 0)
    {
        DuvedeDevivDataMgr.Instance.CreateNewActivityInfo(Global.GetServerTimeUtc().AddHours(47));
        PlayerRuntimeData.SetBQTotalScore(score);
        PlayerRuntimeData.SetBQLastScore(shown);
        DuvedeDevivDataMgr.Instance = new();
        DuvedeDevivDataMgr.Instance.GetSavaDataRef();
    }

    public static void BeginGreenHouse(int score = 0, int shown = 0)
    {
        PlayerRuntimeData.CreatNewGreenHouseDataInfo(Start, End, ActiveMode.Local);
        PlayerRuntimeData.SetGreenHouseTotalScore(score);
        PlayerRuntimeData.SetGreenHouseScoreBeforeOpen(shown);
    }

    public static void BeginChallenge(int region, int progress = 0)
    {
        RestaurantChallengeActivity.Instance.CreateNewActivityInfo(region, End);
        PlayerRuntimeData.SetChallengeProgress(progress);
        RestaurantChallengeActivity.Instance = new();
    }

    /// <summary>Each letter is a result: w or l.</summary>
    public static void BeginStockExchange(int region = 5, string results = "")
    {
        PlayerRuntimeData.CreatNewStockExchangeDataInfo(Start, End, region, ActiveMode.Local);
        var exchange = StockExchange.StockExchangeManager.Instance;
        foreach (var result in results)
        {
            if (result == 'w')
                exchange.InGameWin();
            else
                exchange.InGameFail();
        }
    }
}
