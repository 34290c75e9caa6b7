using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>Two microwaves and meatballs. Raw meat waits on a plate of its own for the first microwave.</summary>
public class CopenhagenrRestaurant3GameLogicManager : ListKitchen
{
    const int meat = 1;

    public SceneObject meatGO = null!;   // raw meat on its plate

    protected override void Ready() => meatGO = DeviceList[0].Child("Held")!;

    public void LayMeat(DmTouchData tap)
    {
        Answer(tap);
        if (meatGO.Shown)
            return;
        meatGO.Shown = true;
        PlayElasticAnimation(meatGO);
    }

    public void ClickMeatPlat(DmTouchData tap)
    {
        Answer(tap);
        if (meatGO.Shown && Lay(Food(meat), Row("1.pans")) > 0)
            meatGO.Shown = false;
    }

    public void ClickMeatMicrowave(DmTouchData tap) => Send(Find(tap));
    public void ClickTataMicrowave(DmTouchData tap) => Send(Find(tap));
    public void ClickMeatballsMachine(DmTouchData tap) => Send(Find(tap));
}
