using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

// What the guests want, and which food is meant for whom.
public sealed partial class LevelBot
{
    const float liked = 0.5f;   // part of a guest's patience

    /// <summary>A dish that a guest waits for, and the plate on which it comes about.</summary>
    sealed class Wish(Leg road, float patience, bool waits)
    {
        public Portion? Plate;

        public Leg Road => road;
        public float Patience => patience;
        public bool IsReady => !waits && Plate?.Foods.Count == road.Gives.Count;
    }

    readonly Dictionary<Customer, double> seenAt = [];
    readonly Dictionary<int, Leg?> roads = [];
    readonly List<Leg> asked = [];   // roads of the orders so far

    // An order is known a moment after it could be seen; a forgetful guest's is remembered.
    void ReadOrders()
    {
        var guests = kitchen.CusManager.CurOnSeatCustomer;
        foreach (var guest in guests)
            if (guest is { IsShowMenu: true, DemandIsHide: false })
                seenAt.TryAdd(guest, Clock.Now);
        foreach (var (guest, _) in seenAt)
            if (!guests.Contains(guest))
                seenAt.Remove(guest);
    }

    // The least patient first; where likes count, those who can still give one.
    List<Wish> Wishes()
    {
        var orders = new List<Order>();
        foreach (var (guest, seen) in seenAt)
            foreach (var demand in guest.DemandList)
                if (!demand.IsOK && Clock.Now >= seen + Reading)
                    orders.Add(new(demand.DemandProductID, guest.Satisfaction / guest.MaxSatisfaction));
        foreach (var dish in kitchen.OnTheWay)
            if (orders.FindIndex(order => order.Dish == dish) is >= 0 and var served)
                orders.RemoveAt(served);
        return WishesFor([.. orders.OrderBy(order => GameModeBase.DemandGood > 0 && GameModeBase.IsCanLastCustomer && order.Patience < liked).ThenBy(order => order.Patience)]);
    }

    Leg? RoadTo(int dish)
    {
        if (roads.TryGetValue(dish, out var road))
            return road;
        road = roads[dish] = kitchen.File.LastLegOf(KitchenFile.FoodsOf(dish));
        if (road is not null)
            asked.Add(road);
        return road;
    }

    /// <summary>Gives each wish the plate that is nearest to it: dishes with toppings go where they fit, bare ones to who is next.</summary>
    void Match(List<Wish> wishes)
    {
        var spare = survey.Portions.FindAll(portion => portion.At.Row.Kind is PlaceKind.plate or PlaceKind.cup && kitchen.LooksReady(portion.At));
        Assign((wish, lying) => lying.Count > 1 && lying.Count == wish.Road.Gives.Count);
        Assign((_, lying) => lying.Count > 1);
        Assign((_, _) => true);

        void Assign(Func<Wish, List<int>, bool> fits)
        {
            foreach (var wish in wishes.Where(wish => wish.Plate is null))
            {
                wish.Plate = spare.Find(plate => plate.Claims == 0 && fits(wish, plate.Foods) && Leads(plate, wish.Road));
                wish.Plate?.Claims += 1;
            }
        }
    }

    bool Leads(Portion plate, Leg road) => plate.At.Row == road.Holder && road.CanUse(plate.Foods) && kitchen.CanGoOn(plate.Foods, road.Gives);

    /// <summary>Plates that are begun go first. Of the others, as many are cooked for as will find a plate soon.</summary>
    void Pursue(List<Wish> wishes)
    {
        foreach (var wish in wishes.Where(wish => wish.Plate is not null))
            survey.Fill(wish.Road, wish.Plate);
        List<PlaceRow> promised = [];
        foreach (var road in wishes.Where(wish => wish.Plate is null).Select(wish => wish.Road))
        {
            var before = promised.Count(row => row == road.Row);
            var free = survey.FreePlaces(road.Row);
            var freeSoon = WantsCombos ? 0 : wishes.Count(wish => wish.Plate?.At.Row == road.Row);
            promised.Add(road.Row);
            if (free == 0)
                survey.AskFor(road.Row);
            if (before < free)
                survey.Fill(road, begun: null);
            else if (before < free + freeSoon)
                Prepare(road);
        }
    }

    // Its plate is still in use: toppings that would wait on the fire are not begun yet.
    void Prepare(Leg road)
    {
        foreach (var feed in road.Feeds.Where((feed, turn) => turn == 0 || feed.Holder?.Kind != PlaceKind.pan))
            survey.Bring(feed, road, begun: null);
    }
}
