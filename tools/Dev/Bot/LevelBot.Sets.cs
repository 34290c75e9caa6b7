using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

// Dishes that are ordered as a set: their parts go onto one stand, so one set is put together at a time and the others wait.
public sealed partial class LevelBot
{
    readonly record struct Order(int Dish, float Patience)
    {
        public List<int>? Parts => CDManager.Data<DishInfoTable>().GetDishSub(Dish) is { Count: > 0 } parts ? parts : null;
    }

    Order? onStand;

    List<Wish> WishesFor(List<Order> orders)
    {
        var fitting = orders.FindAll(order => order.Parts is { } parts && kitchen.Stacked.All(parts.Contains));
        onStand = fitting.OrderBy(order => order.Parts!.Count != kitchen.Stacked.Count).Cast<Order?>().FirstOrDefault();

        List<Wish> wishes = [];
        if (onStand is { } first)
        {
            orders.Remove(first);
            Add(first.Parts!.Except(kitchen.Stacked), first.Patience, waits: false);
        }
        foreach (var order in orders)
            Add(order.Parts ?? [order.Dish], order.Patience, waits: order.Parts is not null);
        return wishes;

        // What waits must leave a plate to what is needed sooner.
        void Add(IEnumerable<int> dishes, float patience, bool waits)
        {
            foreach (var road in dishes.Select(RoadTo).OfType<Leg>())
                if (!waits || wishes.Count(wish => wish.Road.Row == road.Row) < kitchen.Spots(road.Row).Count())
                    wishes.Add(new(road, patience, waits));
        }
    }

    /// <summary>Serves the set that is whole, and throws away one that nobody will take.</summary>
    Move? ToClearStand()
    {
        if (kitchen.Stacked.Count == 0)
            return null;
        if (onStand is { } order)
            return order.Parts!.Count == kitchen.Stacked.Count ? new(kitchen.Stand!) : null;
        return GameModeBase.IsCanAbandon && seenAt.Count > 0 ? new(kitchen.Stand!, Twice: true) : null;
    }
}
