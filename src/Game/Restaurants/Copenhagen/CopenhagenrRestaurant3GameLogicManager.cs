using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Two microwaves and meatballs. Raw meat waits on a plate of its own for the first microwave.</summary>
public class CopenhagenrRestaurant3GameLogicManager : SlotKitchen
{
    public SceneObject? meatGO;   // raw meat on its plate

    protected override void Ready() => meatGO = Places(Row("DeviceList"))[0].Child("Meat");

    public void LayMeat(DmTouchData tap)
    {
        Answer(tap);
        if (meatGO is not { Shown: false } meat)
            return;
        meat.Shown = true;
        PlayElasticAnimation(meat);
    }

    public void ClickMeatPlat(DmTouchData tap)
    {
        Answer(tap);
        if (meatGO is { Shown: true } meat && Lay(1, Row("1.pans")) > 0)
            meat.Shown = false;
    }

    public void ClickMeatMicrowave(DmTouchData tap) => Do(tap);
    public void ClickTataMicrowave(DmTouchData tap) => Do(tap);
    public void ClickMeatballsMachine(DmTouchData tap) => Do(tap);
}
