using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Kitchens with a machine that fills a whole box, out of which each plate gets a portion.</summary>
public abstract class MixingKitchen : ListKitchen
{
    TimedRun mixing = null!;

    /// <summary>The box that the machine fills.</summary>
    protected abstract PlaceRow Box { get; }

    Spot BoxSpot => new(Box, 0);

    protected override void Ready()
    {
        var machine = Row(nameof(DeviceList));
        mixing = NewRun(machine.device, FillBox);
        mixing.Dial = ClockOf(DeviceList[0], machine.look, machine.device);
        mixing.Flashed = () => Flashes.Play(DeviceList[0].Child("FlashPot"));
    }

    /// <summary>Starts the machine, unless it is busy or its box is full.</summary>
    protected void Mix()
    {
        PlayElasticAnimation(DeviceList[0]);
        if (mixing.Now == TimedRun.State.Idle && Has(BoxSpot) && !StockAt(BoxSpot).IsFull)
            Run(mixing.Go());
    }

    void FillBox()
    {
        StockAt(BoxSpot).Fill();
        PlayElasticAnimation(At(BoxSpot));
        VoiceManager.PlayPutBreadSound(true);
    }

    /// <summary>One portion for the first plate that takes it.</summary>
    protected void TakePortion(DmTouchData touchData)
    {
        Answer(touchData);
        Send(BoxSpot);
    }
}
