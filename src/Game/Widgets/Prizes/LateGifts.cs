using System.Globalization;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game;

/// <summary>
/// What was won, but not fetched before its time ran out. It is paid at once, and the next arrival in a city shows it and says where
/// it is from, also after a restart.
/// </summary>
public static class LateGifts
{
    const string Panel = "RewardsPanel";
    const string Unseen = "UnseenGifts";   // origin, item and count of each, with spaces between

    /// <summary>Those without a record in the hub have theirs in their own folder, too.</summary>
    public static readonly Owed[] All =
    [
        DailyTaskManager.Owes, LocalActivityManager.Owes, GuildPot.Owes, DailyRewardPanel.Owes,
        .. HubEntries.Everything.Select(static entry => entry.Owes).OfType<Owed>(),
    ];

    readonly record struct Paid(int From, Goods Goods);

    /// <summary>Nothing opens: who comes to a map has all that is his before anything asks for it.</summary>
    public static void PayWhatIsOver()
    {
        foreach (var owed in All)
            if (owed.IsOver())
                Pay(owed);
    }

    /// <summary>Whoever empties a record for a new day or event calls this first. Record and purse are saved together, so nothing is paid twice.</summary>
    public static void Pay(Owed owed)
    {
        var won = Gift.Sum(owed.Take());
        if (won.Count == 0)
            return;
        PackSale.Grant(won);
        Tell(owed.From, won);
        if (!Global.GameInitialized)
            return;
        Global.BeginJumpNum(RewardType.Gold);
        Global.BeginJumpNum(RewardType.Diamond);
    }

    /// <summary>For who has paid it already.</summary>
    public static void Tell(int from, IEnumerable<Goods> paid) => Keep([.. Read(), .. paid.Select(goods => new Paid(from, goods))]);

    /// <summary>Another record has taken the player's place: none of this was won in it.</summary>
    public static void Forget()
    {
        Prefs.Delete(Unseen);
        GuildPot.Forget();
        DailyRewardPanel.ForgetShown();
    }

    /// <summary>What has found no time to be seen comes with the next arrival.</summary>
    public static void Queue()
    {
        var told = Read();
        if (told.Count == 0)
            return;
        var gifts = Gift.Sum(told.Select(static paid => paid.Goods));
        MainSceneManager.Queue(Panel, new UIParam().SetSingParam("ids", gifts.ConvertAll(static goods => goods.Id)).SetSingParam("counts", gifts.ConvertAll(static goods => goods.Count))
            .SetSingParam("from", told.Select(static paid => paid.From).Distinct().ToList()).SetSingParam("callback", (Action)(() => Keep(Read().Skip(told.Count)))));
        MultiPanelCtrl.Instance.SetPanelBeginnerFinishClear(Panel, false);   // a lesson on this map comes before it, not instead
    }

    static List<Paid> Read() =>
    [
        .. from paid in Prefs.Text(Unseen).Split(' ').Select(static text => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0).Chunk(3)
           where paid.Length == 3 && Array.TrueForAll(paid, static number => number > 0)
           select new Paid(paid[0], new(paid[1], paid[2])),
    ];

    static void Keep(IEnumerable<Paid> unseen) => Prefs.Set(Unseen, string.Join(' ', unseen.Select(static paid => $"{paid.From} {paid.Goods.Id} {paid.Goods.Count}")));
}
