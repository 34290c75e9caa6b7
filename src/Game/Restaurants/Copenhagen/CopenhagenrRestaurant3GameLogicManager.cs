using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Two microwaves and meatballs. Raw meat waits on a plate of its own for the first microwave.</summary>
public class CopenhagenrRestaurant3GameLogicManager : ListKitchen
{
    const int meat = 1;

    public SceneObject meatGO = null!;   // raw meat on its board; the last piece lies in front

    int pieces, room;

    PlaceRow Board => Row(nameof(DeviceList));

    protected override void Ready()
    {
        meatGO = DeviceList[0].Child("Held")!;
        room = Portions(Board.device, Level(Board.device));
    }

    void Show(int count)
    {
        pieces = count;
        meatGO.Shown = count > 0;
        for (var index = 0; index < meatGO.Count; index++)
            meatGO[index].Shown = index >= meatGO.Count - count;
    }

    public override void FillStocks()
    {
        base.FillStocks();
        Show(room);
    }

    public void LayMeat(DmTouchData tap)
    {
        Answer(tap);
        if (pieces >= room)
            return;
        Show(pieces + 1);
        PlayElasticAnimation(meatGO);
    }

    public void ClickMeatPlat(DmTouchData tap)
    {
        Answer(tap);
        if (pieces > 0 && Lay(Food(meat), Row("1.pans")) > 0)
            Show(pieces - 1);
    }

    public void ClickMeatMicrowave(DmTouchData tap) => Send(Find(tap));
    public void ClickTataMicrowave(DmTouchData tap) => Send(Find(tap));
    public void ClickMeatballsMachine(DmTouchData tap) => Send(Find(tap));

    // What the bot sees

    public override (int Now, int Most) PortionsIn(Spot spot) => spot.Row == Board ? (pieces, room) : base.PortionsIn(spot);
}
