namespace Tobrellan.Game;

[Pending]
public partial class CustomerRainbowRushTips : Component
{
    public void SetData(int score) { }
}
