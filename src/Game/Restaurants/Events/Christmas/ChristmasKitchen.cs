using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>The gingerbread houses: chickens roast at a tap; whole batches of gingerbread go onto a sleigh; cookies share a plate in any order; punch.</summary>
public abstract class ChristmasKitchen : EarlyKitchen
{
    public MultipleNumContainerCtrl CandyHouseGingerBread = null!;

    public void RoastChickenOvenOnClick(DmTouchData touchData) => Send(Find(touchData));
    public void CandyHouseOvenOnClick(DmTouchData touchData) => Send(Find(touchData));
    public void CandyHouseGingerBreadOnClick(DmTouchData touchData) => Send(Find(touchData));
}
