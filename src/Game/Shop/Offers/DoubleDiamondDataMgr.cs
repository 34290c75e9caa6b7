namespace Tobrellan.Game;

[Pending]
public partial class DoubleDiamondDataMgr : Singleton<DoubleDiamondDataMgr>
{
    public bool IsBuyDoubleDiamond;

    public void AddDoubleDiamondProp(int propId) { }
    public bool CheckDoubleDiamondState() => false;
    public bool GetIsShowedIntroducePanel() => false;

    // What the hub asks
    public double GetLeftTime() => 0;
}
