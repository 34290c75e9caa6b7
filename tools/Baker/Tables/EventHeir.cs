using Tobrellan.Game;

namespace Tobrellan.Baker.Tables;

/// <summary>
/// An event restaurant that takes its numbers from another one. Its levels follow the model's in their order, so that menu, machines
/// and tuning keep step: where the model has fewer, one becomes two.
/// </summary>
sealed class EventHeir(RestaurantFile source, RestaurantFile model, KitchenFile kitchen)
{
    public void Fill()
    {
        source.Model = model;
        source.Machines = [.. model.Machines.Select(theirs => Own(source.Machines, theirs.Id, theirs.Name, new Machine { Id = theirs.Id }, own => Fill(own, theirs))), .. Added(source.Machines, model.Machines.Select(machine => machine.Id))];
        var kept = model.Foods.Where(food => kitchen.OwnFood(food.Id) != 0).ToList();
        source.Foods = [.. kept.Select(theirs => Own(source.Foods, kitchen.OwnFood(theirs.Id), theirs.Name, new Food { Id = kitchen.OwnFood(theirs.Id) }, own => Fill(own, theirs))), .. Added(source.Foods, kept.Select(food => kitchen.OwnFood(food.Id)))];
    }

    static T Own<T>(T[] stated, int id, Names name, T plain, Action<T> fill) where T : Upgradable
    {
        var own = Array.Find(stated, thing => thing.Id == id) ?? plain;
        own.Name ??= name;
        fill(own);
        return own;
    }

    static IEnumerable<T> Added<T>(T[] stated, IEnumerable<int> known) where T : Upgradable => stated.Where(thing => !known.Contains(thing.Id));

    void Fill(Machine own, Machine theirs)
    {
        Date(own, theirs);
        own.Places ??= theirs.Places;
        own.Cook ??= theirs.Cook;
        own.Burn ??= theirs.Burn;
        if (own.Recommended.Length == 0)
            own.Recommended = [.. theirs.Recommended.Select(LevelAt)];
    }

    void Fill(Food own, Food theirs)
    {
        Date(own, theirs);
        if (own.Gold.Length == 0)
            own.Gold = [theirs.Gold[0], theirs.Gold[0], theirs.Gold[0]];
    }

    void Date(Upgradable own, Upgradable theirs) => own.From = own.From != 0 ? own.From : LevelAt(theirs.From);

    // Between the levels of both

    /// <summary>The first level at which the player is as far as in the model's.</summary>
    int LevelAt(int theirs)
    {
        var (own, other) = (source.Levels, model.Levels);
        return own.First + Math.Clamp((int)Math.Ceiling((theirs - other.First) * own.Count / (double)other.Count), 0, own.Count - 1);
    }

    /// <summary>The model's level, and which of its sub-levels. Of two that follow one, the second is harder.</summary>
    public static (int Main, int Sub) PlaceOf(RestaurantFile heir, int main)
    {
        var (own, other) = (heir.Levels, heir.Model!.Levels);
        int At(int index) => index * other.Count / own.Count;
        var index = main - own.First;
        return (other.First + At(index), At(index + 1) == At(index) ? 1 : 2);
    }
}
