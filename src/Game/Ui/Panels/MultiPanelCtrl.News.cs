namespace Tobrellan.Game;

// Much may be due at once, but who comes to play is soon let alone. What finds no room has its turn another time.
public partial class MultiPanelCtrl
{
    const int MostInARow = 3, MostOffersInARow = 1;
    const int MostADay = 4;     // besides the gift of the day
    const int LevelsBeforeOffers = 7;   // a new player learns to cook first
    const string NewsDay = "NewsDay", NewsTold = "NewsTold";

    readonly List<(int Place, Action Check, bool IsOffer)> news = [];
    int opened;     // since the player came
    int offers;

    /// <summary>Something more may open by itself on this visit.</summary>
    public bool HasRoom => Room > 0;

    // A delivery and the next level have their place, whatever else is due.
    int Room => MostInARow - opened - waitAutoOpenList.Count - (MainSceneManager.IsDeliveryDue ? 1 : 0) - (MainSceneManager.IsLevelOfferDue ? 1 : 0);

    /// <summary>Offers and news fill the room that the player's own affairs leave, each at the place where it was asked for.</summary>
    public void Tell(Action check, bool isOffer = false) => news.Add((waitAutoOpenList.Count, check, isOffer));

    // For checks that forget what they have queued.
    void Ask(Action check)
    {
        if (HasRoom)
            check();
    }

    // The checks before this ask again next time.
    void LeaveTheRest()
    {
        if (Room < 0)
            waitAutoOpenList.RemoveRange(Math.Max(0, waitAutoOpenList.Count + Room), Math.Min(waitAutoOpenList.Count, -Room));
    }

    void TellNews()
    {
        var earlier = 0;
        foreach (var (place, check, isOffer) in news)
            earlier += TellOne(place + earlier, check, isOffer);
        news.Clear();
    }

    // None comes twice on a day.
    int TellOne(int place, Action check, bool isOffer)
    {
        if (isOffer && PlayerRuntimeData.PlayerPassedMaxLevel(1) < LevelsBeforeOffers)
            return 0;
        var day = Global.GetLocalDay();
        var told = Prefs.Int(NewsDay) == day ? Prefs.Text(NewsTold).Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
        var room = Math.Min(Room, MostADay - told.Length);
        if (isOffer)
            room = Math.Min(room, MostOffersInARow - offers);
        if (room <= 0)
            return 0;
        var before = waitAutoOpenList.Count;
        check();
        var known = waitAutoOpenList.Take(before).Select(static waiting => waiting.PanelName).Concat(told).ToArray();
        var found = waitAutoOpenList.Skip(before).Where(waiting => !known.Contains(waiting.PanelName)).Take(room).ToArray();
        waitAutoOpenList.RemoveRange(before, waitAutoOpenList.Count - before);
        waitAutoOpenList.InsertRange(Math.Min(place, before), found);
        if (isOffer)
            offers += found.Length;
        Prefs.Set(NewsDay, day);
        Prefs.Set(NewsTold, string.Join(' ', [.. told, .. found.Select(static waiting => waiting.PanelName)]));
        return found.Length;
    }
}
