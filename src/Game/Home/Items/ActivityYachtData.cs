/*
 * Answers false whenever asked whether a new decoration can be bought.
 */
namespace Tobrellan.Game;

[Pending]
public partial class ActivityYachtData : Singleton<ActivityYachtData>
{
    public bool CheckCouldBuyNewDeco() => false;
}
