namespace Tobrellan.Game;

[Pending]
public partial class FestivalActivityData : Singleton<FestivalActivityData>
{
    public bool CheckIfMapTimeOut() => false;
    public bool CheckIsActivityCurrency(int id) => false;
}
