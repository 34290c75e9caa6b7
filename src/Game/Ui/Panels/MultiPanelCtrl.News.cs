namespace Tobrellan.Game;

// Offers and news open by themselves too, but who comes to play is soon let alone. What finds no room has its turn another time.
public partial class MultiPanelCtrl
{
    const int MostAtOnce = 3, MostOffersAtOnce = 2;
    const int MostADay = 4;     // besides the gift of the day
    const int LevelsBeforeOffers = 7;   // a new player learns to cook first
    const string NewsDay = "NewsDay", NewsTold = "NewsTold";

    int offers;

    /// <summary>Lets a check queue its panel while there is room; none comes twice on a day.</summary>
    public void Tell(Action check, bool isOffer = false)
    {
        if (isOffer && PlayerRuntimeData.PlayerPassedMaxLevel(1) < LevelsBeforeOffers)
            return;
        var day = (int)(Global.GetLocalTime().Ticks / TimeSpan.TicksPerDay);
        var told = Prefs.Int(NewsDay) == day ? Prefs.Text(NewsTold).Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
        var place = waitAutoOpenList.Count;
        var kept = MainSceneManager.IsDeliveryDue ? 1 : 0;   // it is queued behind the news
        var room = Math.Min(MostAtOnce - place - kept, MostADay - told.Length);
        if (isOffer)
            room = Math.Min(room, MostOffersAtOnce - offers);
        if (room <= 0)
            return;
        check();
        for (var last = waitAutoOpenList.Count - 1; last >= place; last--)
        {
            if (told.Contains(waitAutoOpenList[last].PanelName))
                waitAutoOpenList.RemoveAt(last);
        }
        if (waitAutoOpenList.Count > place + room)
            waitAutoOpenList.RemoveRange(place + room, waitAutoOpenList.Count - place - room);
        if (isOffer)
            offers += waitAutoOpenList.Count - place;
        Prefs.Set(NewsDay, day);
        Prefs.Set(NewsTold, string.Join(' ', [.. told, .. waitAutoOpenList.Skip(place).Select(static waiting => waiting.PanelName)]));
    }
}
