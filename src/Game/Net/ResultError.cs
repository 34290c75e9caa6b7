namespace Tobrellan.Game.TobrellanApi;

[Pending]
public partial class ResultError
{
}
