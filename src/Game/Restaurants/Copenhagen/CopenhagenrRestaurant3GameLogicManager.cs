using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Two microwaves and meatballs. Raw meat waits on a plate of its own for the first microwave.</summary>
public class CopenhagenrRestaurant3GameLogicManager : SlotKitchen
{
    const int meat = 1, meatPlate = 7;

    public SceneObject? meatGO;   // raw meat on its plate

    int pieces;

    protected override void Ready() => meatGO = Places(Row("DeviceList"))[0].Child("Held");

    /// <summary>Fills the plate, with more pieces the better it is.</summary>
    public void LayMeat(DmTouchData tap)
    {
        Answer(tap);
        if (pieces > 0 || meatGO is null)
            return;
        pieces = Level(meatPlate);
        meatGO.Shown = true;
        PlayElasticAnimation(meatGO);
    }

    public void ClickMeatPlat(DmTouchData tap)
    {
        Answer(tap);
        if (pieces > 0 && Lay(meat, Row("1.pans")) > 0)
            meatGO!.Shown = --pieces > 0;
    }

    public void ClickMeatMicrowave(DmTouchData tap) => Do(tap);
    public void ClickTataMicrowave(DmTouchData tap) => Do(tap);
    public void ClickMeatballsMachine(DmTouchData tap) => Do(tap);
}
