namespace Tobrellan.Game;

/// <summary>What was won, but not fetched before its time ran out. It is paid at once, and the next arrival in a city shows it.</summary>
public static class LateGifts
{
    const string Panel = "RewardsPanel";

    static readonly List<Goods> unseen = [];

    public static void Pay(List<Goods> won)
    {
        if (won.Count == 0)
            return;
        PackSale.Grant(won);
        Tell(won);
        if (!Global.GameInitialized)
            return;
        Global.BeginJumpNum(RewardType.Gold);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    /// <summary>For who has paid it already.</summary>
    public static void Tell(IEnumerable<Goods> paid) => unseen.AddRange(paid);

    /// <summary>What has found no time to be seen comes with the next arrival.</summary>
    public static void Queue()
    {
        if (unseen.Count == 0)
            return;
        var (gifts, told) = (Gift.Sum(unseen), unseen.Count);
        MainSceneManager.Queue(Panel, new UIParam().SetSingParam("ids", gifts.ConvertAll(static goods => goods.Id)).SetSingParam("counts", gifts.ConvertAll(static goods => goods.Count))
            .SetSingParam("callback", (Action)(() => unseen.RemoveRange(0, told))));
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(Panel, false);   // a lesson on this map comes before it, not instead
    }
}
