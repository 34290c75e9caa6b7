/*
 * Reads one restaurant and fills in, on that same object, what its author left out. A restaurant
 * with Like takes the path through ReadHeir; the others have their curve and arrival checked, then
 * get their groups, arrival plan and prices. City restaurants with an arrival also need the gold
 * left by the one before, so Purses may start another reader, and so on back to the city's first.
 * Mistakes are thrown as JsonException with a line of the file.
 */
using System.Text.Json;

namespace Tobrellan.Baker.Tables;

/// <summary>Reads a restaurant's numbers, and adds all that follows from its kitchen file and its curve.</summary>
sealed class RestaurantReader(SourceFile file, string content, Purses purses)
{
    readonly RestaurantFile source = file.Read<RestaurantFile>();

    public RestaurantFile Read()
    {
        // Has to be first: the city and the default levels of an event are needed by all that
        // follows.
        if (source.IsEvent)
            Place();
        if (source.Like != 0)
            return ReadHeir();
        CheckCurve();
        CheckArrival();
        var kitchen = MenuMaker.KitchenOf(source, content);
        if (source.Groups.Length == 0 && kitchen is not null)
            source.Groups = new MenuMaker(source, kitchen).Make();
        // Everything is written out by hand then. No gold is left to the purses either, so the
        // next restaurant begins with none.
        if (source.Arrival is null)
            return source;

        // PricePlan is made after this and after the arrival plan, since it works on the source
        // they fill.
        source.Purse = source.IsEvent ? 0 : purses.At(source);
        new ArrivalPlan(source, kitchen).Fill();
        var plan = new PricePlan(source);
        if (source.IsEvent)
        {
            InLevels(file, plan.FillEvent);
            return source;
        }
        InLevels(file, plan.Fill);
        // Left is taken once Fill has run. The next restaurant of the city gets it through
        // Purses.At.
        purses.Leave(source, plan.Left);
        return source;
    }

    void Place()
    {
        var (city, first, last) = EventLevels.PlaceOf(source.Restaurant);
        if (city == 0)
            throw SourceFile.Mistake(1, $"no event has a restaurant {source.Restaurant}");
        source.City = city;
        // First and last go together: an author who writes the first keeps the written last as
        // well.
        if (source.Levels.First == 0)
            (source.Levels.First, source.Levels.Last) = (first, last);
    }

    RestaurantFile ReadHeir()
    {
        if (!source.IsEvent || RestaurantFolders.FileOf(content, source.Like, RestaurantFolders.Numbers) is not { } path)
            throw SourceFile.Mistake(file.LineOf("like"), $"there is no restaurant {source.Like} to be like");
        if (MenuMaker.ReadKitchen(content, source.Restaurant) is not { Errors: [] } kitchen)
            return source;   // its mistakes are told by the check of the kitchens
        // The model goes through a whole Read of its own, so it is complete before the heir takes
        // from it. Groups and prices come after, as they build on the machines and foods taken
        // over.
        new EventHeir(source, new RestaurantReader(new(path), content, purses).Read(), kitchen).Fill();
        source.Groups = new MenuMaker(source, kitchen).Make();
        new PricePlan(source).Settle();
        return source;
    }

    void CheckCurve()
    {
        var levels = source.Levels;
        // This only finds curves that are empty. One with a single number passes, and is told by
        // InLevels if reading the second one fails.
        if (levels.First == 0 || levels.Last == 0 || Array.Exists([levels.Dishes, levels.Pace, levels.Patience, levels.Order], pair => pair.Length == 0) || levels.Goals.Length == 0)
            throw SourceFile.Mistake(file.LineOf("levels"), "the levels need first, last, dishes, pace, patience, order and goals");
    }

    /// <summary>Does something that makes levels, and tells its mistakes with their line.</summary>
    public static void InLevels(SourceFile file, Action work)
    {
        try
        {
            work();
        }
        catch (JsonException problem)
        {
            // The message is kept, but its line becomes that of the levels.
            throw SourceFile.Mistake(file.LineOf("levels"), problem.Message);
        }
        catch (Exception problem) when (problem is IndexOutOfRangeException or NullReferenceException or DivideByZeroException or ArgumentException or InvalidOperationException)
        {
            // These are what incomplete numbers lead to, such as an index past the end of a curve.
            // Other exceptions pass through.
            throw SourceFile.Mistake(file.LineOf("levels"), "the levels need goals, a menu or a price, and two numbers in each curve");
        }
    }

    void CheckArrival()
    {
        if (source.Arrival is null)
        {
            // Without an arrival nothing works out From and Upgrade, so both have to be written.
            if (source.Machines.Concat<Upgradable>(source.Foods).FirstOrDefault(thing => thing.From == 0 || thing.Upgrade.Length == 0) is { } bare)
                throw SourceFile.Mistake(1, $"{bare.Name.English} needs \"from\" and \"upgrade\", or the restaurant an \"arrival\"");
            return;
        }
        var (line, foods) = (file.LineOf("arrival"), source.Foods.Select(food => food.Id).ToList());
        var named = source.Arrival.SelectMany(together => together).ToList();
        if (named.Concat(source.Machines.Select(machine => machine.With).Where(food => food != 0)).Except(foods).ToArray() is [var unknown, ..])
            throw SourceFile.Mistake(line, $"there is no food {unknown}");
        // With foods 1, 2 and 3, an arrival of [[1, 2]] loses 3, and [[1], [1, 2, 3]] names 1
        // twice. A food whose From is written may be left out.
        if (Array.Find(source.Foods, food => food.From == 0 && named.Count(number => number == food.Id) != 1) is { } lost)
            throw SourceFile.Mistake(line, $"{lost.Name.English} has to arrive once");
    }
}
