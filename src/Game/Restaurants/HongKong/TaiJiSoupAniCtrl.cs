/*
 * Plays the pouring animation in each bowl that is waiting for soup, and lets the pot's motion
 * follow through the shared isPouring flag.
 */
namespace Tobrellan.Game;

/// <summary>The two soups run into the bowls, and wind round each other there.</summary>
public class TaiJiSoupAniCtrl : MovingPart
{
    public int PotDeviecID = 6;
    public int BowlIngredientID = 10;
    public List<FoodMakeMachineDBAniCtrl> BowlAniGoCtrl = [];

    bool isPouring;

    public string BowlAniName
    {
        get
        {
            // With ingredient level 2 and device level 3 the name is "shui2_3".
            var shop = PlayerRuntimeData.LevelRegion;
            return $"shui{PlayerRuntimeData.PlayerIngredientLevel(shop, BowlIngredientID)}_{PlayerRuntimeData.PlayerDeviceLevel(shop, PotDeviecID)}";
        }
    }

    public override void OnFirstFrame() => Motion?.Tells = () => isPouring ? MachineMotion.Stage.Working : MachineMotion.Stage.Idle;

    public void ShowPourTaiJiSoupDbAni(bool isShow)
    {
        isPouring = isShow;
        foreach (var bowl in BowlAniGoCtrl)
        {
            // Bowls that are inactive or already hold food are stopped instead, and with isShow
            // false every bowl is.
            if (isShow && bowl.IsActive && bowl.Get<DmProductContainer>()!.IsEmpty())
                bowl.PlayDbAni(BowlAniName, 1);
            else
                bowl.ForceStopDbAni();
        }
    }
}
