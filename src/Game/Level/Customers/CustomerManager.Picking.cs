/*
 * Walks over CurOnSeatCustomer to choose whom a dish goes to, or which dish is wanted next. The
 * list is in seating order and the comparison is a strict <, so an equal who sat down later never
 * replaces an earlier one. Where nobody fits, the result is null, or -1 where a dish is asked for.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Who gets a dish: the least patient one who wants it; among equals, who sat down first.
public partial class CustomerManager
{
    public Customer? GetDemandCustomerBySatisfaction(int ProductID, DemandType Type)
    {
        Customer? least = null;
        if (ProductID != 0)
            foreach (var customer in CurOnSeatCustomer)
                if (customer.HaveDemand(ProductID, Type) && (least is null || customer < least))
                    least = customer;
        return least;
    }

    public Customer? GetDemandCustomerBySatisfaction(List<int> Dishs, out List<int> Indexs, DemandType Type)
    {
        Indexs = [];
        Customer? least = null;
        if (Dishs.Count == 0)
            return null;
        // Customer and places are taken over together, so Indexs belongs to the returned customer
        // and stays empty when that is null.
        foreach (var customer in CurOnSeatCustomer)
            if (customer.HaveDemand(Dishs, out var places, Type) && (least is null || customer < least))
                (least, Indexs) = (customer, places);
        return least;
    }

    /// <summary>
    /// The seat decides here, so patience plays no part.
    /// </summary>
    public Customer? GetDemandCustomerByIndex(int ProductID, int id, DemandType Type)
    {
        foreach (var customer in CurOnSeatCustomer)
            if (customer.CurSeatIdx == id && customer.HaveDemand(ProductID, Type))
                return customer;
        return null;
    }

    public Customer? GetDemandCustomerByMinSatisfaction()
    {
        Customer? least = null;
        foreach (var customer in CurOnSeatCustomer)
            if (least is null || customer < least)
                least = customer;
        return least;
    }

    /// <summary>The dish of a group that needs an ingredient and is wanted most urgently; -1 for none.</summary>
    public int GetProductIDPlayerTouchBySatisfaction(int slotTableID, int ingredientGroup)
    {
        var menu = CDManager.Data<DishInfoTable>();
        Customer? least = null;
        var dish = -1;
        foreach (var customer in CurOnSeatCustomer)
        {
            // Someone no less patient than the best so far cannot win, so the table lookups are
            // skipped. Only a customer with a fitting open demand becomes least, so an impatient
            // one without it blocks nobody.
            if (least is not null && !(customer < least))
                continue;
            var wanted = customer.DemandList.Find(demand => !demand.IsOK
                && menu.GetDishgroup(demand.DemandProductID) == ingredientGroup && menu.IsPartOfDish(demand.DemandProductID, slotTableID));
            if (wanted is not null)
                (least, dish) = (customer, wanted.DemandProductID);
        }
        return dish;
    }
}
