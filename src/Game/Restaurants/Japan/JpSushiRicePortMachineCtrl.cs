namespace Tobrellan.Game;

/// <summary>The rice pot holds one portion. Lid, steam and the warning before it burns are those of any pot.</summary>
public class JpSushiRicePortMachineCtrl : Component
{
    public const int MaxRiceCount = 1;

    public int riceCount => Pot.CouldTakeSlot() ? MaxRiceCount : 0;

    DmProductContainer Pot => Get<DmProductContainer>()!;

    public bool CheckPotIfHaveRice() => riceCount > 0;
    public void SubtractRice() => Pot.DestroyCurrentProduct(false);
}
