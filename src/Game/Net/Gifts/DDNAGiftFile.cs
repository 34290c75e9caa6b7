namespace Tobrellan.Game;

[Pending]
public partial class DDNAGiftFile : Singleton<DDNAGiftFile>
{
    public void Save() { }
}
