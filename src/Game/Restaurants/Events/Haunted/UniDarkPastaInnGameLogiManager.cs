using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The dark pasta inn: squid and noodles out of their pots; one run of the cake oven fills every free plate by itself.</summary>
public class UniDarkPastaInnGameLogiManager : ListKitchen
{
    const int tiramisu = 5;

    Spot Oven => new(Row("3.pans"), 0);
    PlaceRow Slates => Row("3.plates");

    public void ClickSquidPot(DmTouchData touchData) => Send(Find(touchData));
    public void ClickNoodlePot(DmTouchData touchData) => Send(Find(touchData));

    /// <summary>Starts only for a free plate.</summary>
    public void ClickCakeOven()
    {
        if (Food(Oven)!.IsEmpty() && HasRoom(Slates, tiramisu) && Lay(tiramisu, Oven))
            Run(MakeTiramisu());
    }

    IEnumerator<Wait> MakeTiramisu()
    {
        do
            yield return Wait.Frame;
        while (Food(Oven)!.Working);
        Send(Oven);
    }

    // What the bot sees: a plate is filled by a tap on the oven, which nobody empties.

    bool IsBareSlate(Spot spot) => spot.Row == Slates && Food(spot)!.IsEmpty();

    public override List<int> SeenIn(Spot spot) => IsBareSlate(spot) && !Food(Oven)!.IsEmpty() ? [tiramisu] : base.SeenIn(spot);

    public override SceneObject HandleOf(Spot spot) => IsBareSlate(spot) ? At(Oven) : base.HandleOf(spot);
}
