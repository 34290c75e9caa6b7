namespace Tobrellan.Game;

[Pending]
public partial class LevelBtn : Component
{
    public void ResetSortingOrder() { }
}
