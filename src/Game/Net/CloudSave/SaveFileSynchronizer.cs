namespace Tobrellan.Game;

[Pending]
public partial class SaveFileSynchronizer
{
    public IEnumerator<Wait> Synchronize()
    {
        yield break;
    }
}
