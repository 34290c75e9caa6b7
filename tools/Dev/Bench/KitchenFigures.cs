using System.Numerics;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>What a frame of the busiest kitchen costs without drawing: six guests who wait, twenty places that cook, boosters at work.</summary>
sealed class KitchenFigures : IBenchFigure
{
    const double Frame = 1 / 60.0;
    const int SteakLevel = 10020283;
    const int Steak = 1;
    const int Guests = 6, Pans = 20;
    const int Forever = 1_000_000;   // seconds

    // The one for cooking at once is left out: it would put out the clocks.
    static readonly int[] boosters = [100102, 100201, 100203, 100204, 100206];

    public IEnumerable<Figure> Measure()
    {
        Bakery.EnsureReady();
        using var run = Headless.Start();
        Level.Enter(run, SteakLevel, boosters);
        FillSeats(run);
        FillPans();
        // As much time as real levels have: the bar writes it every second.
        GameModeBase.MaxTime = (int)(Clock.Now - GameInstance.StartTime) + 250;
        run.Seconds(3);
        // The runtime keeps small numbers once they were written, as after the first level that is played.
        for (var second = 0; second < 300; second++)
            _ = second.ToString();

        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Frames(600);
        var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        var time = Timing.Of(() => Loop.Frame(Frame), calls: 60, rounds: 40);

        if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
            throw new InvalidOperationException("the level ended while it was measured");
        yield return new Figure("busiest kitchen, engine and logic of a frame", time, "ms", 2);
        yield return new Figure("busiest kitchen, allocated in 600 steady frames", allocated, "bytes", 0);
    }

    static void FillSeats(Headless run)
    {
        var level = GameLogicManager.InScene!;
        level.Seats = [.. level.Seats, .. Enumerable.Range(level.Seats.Length, Guests - level.Seats.Length).Select(seat => new GameSeatInfo { Position = new(-12 + seat, 0, 0) })];
        GameSeatInfo.EmptySeatCount = level.Seats.Count(seat => !seat.Status);
        (GameModeBase.MaxTime, GameModeBase.MaxWaitTime) = (Forever, Forever);
        run.Until(() => level.CusManager.CurOnSeatCustomer.Count(guest => guest.IsShowMenu) == Guests, 300, "a full house");
    }

    static void FillPans()
    {
        var level = GameLogicManager.InScene!;
        var places = new List<DmProductContainer>();
        World.All(places);
        var pan = places.Find(place => place is { IsProduct: false, DeviceID: not 0 } && place.IsEmpty())!;
        for (var i = 0; i < Pans; i++)
        {
            var copy = pan.Object.Copy(pan.Object.Parent);
            copy.LocalPosition = new Vector3(-10 + i, -3, 0);
            level.MakeRestaurantProduct(copy, Steak, false, false, true, false);
            var place = copy.Get<DmProductContainer>()!;
            place.WorkingFinishTime = Clock.Now + Forever;
            place.GetIngredientGroup()!.GetBelow<DmProduct>()!.SetCountDown(Forever);
        }
    }
}
