namespace Tobrellan.Game.GuildSystem;

/// <summary>The gifts that the guild's pot has opened and the player has not fetched. The server forgets a pot at midnight; the preferences keep how full the player's game knew it.</summary>
public static class GuildPot
{
    const string Day = "GuildPotDay", Score = "GuildPotScore";

    public static readonly Owed Owes = new(204146, static () => Prefs.Int(Day) is > 0 and var day && day < Today, TakeWhatWaits);

    /// <summary>One of today's can be fetched.</summary>
    public static bool HasGift => Prefs.Int(Day) == Today && Waiting(Today).Any();

    static int Today => DayOf(Global.GetServerTimeUtc());

    public static void Remember(int score)
    {
        if (Owes.IsOver())
            LateGifts.Pay(Owes);
        Prefs.Set(Day, Today);
        Prefs.Set(Score, score);
        NotifyDot();
    }

    /// <summary>Another guild's pot, or another player's.</summary>
    public static void Forget()
    {
        Prefs.Delete(Day);
        NotifyDot();
    }

    /// <summary>Nothing of today's pot is claimed yet.</summary>
    public static void BeginDay()
    {
        if (Owes.IsOver())
            LateGifts.Pay(Owes);
        PlayerRuntimeData.BeginGuildSignDay(Global.GetServerTimeUtc());
    }

    public static void NotifyDot() => RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_GuildPot);

    static List<Goods> TakeWhatWaits()
    {
        var day = Prefs.Int(Day);
        Prefs.Delete(Day);
        var boxes = Waiting(day).ToArray();
        PlayerRuntimeData.BeginGuildSignDay(new DateTime(day * TimeSpan.TicksPerDay));
        foreach (var box in boxes)
            PlayerRuntimeData.ClaimGuildSignBox(box);
        return [.. boxes.SelectMany(static box => PackSale.ContentsOf(GuildSignPage.RewardIdArr[box]))];
    }

    static IEnumerable<int> Waiting(int day)
    {
        var score = Prefs.Int(Score);
        var isClaimed = PlayerRuntimeData.GuildSignDay is { } known && DayOf(known) == day;
        return Enumerable.Range(0, GuildSignPage.RewardIdArr.Length).Where(box => GuildSignPage.IsReached(box, score) && !(isClaimed && PlayerRuntimeData.IsGuildSignBoxClaimed(box)));
    }

    static int DayOf(DateTime time) => (int)(time.Ticks / TimeSpan.TicksPerDay);
}
