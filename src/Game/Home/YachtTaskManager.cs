/*
 * Keeps no record: Load just reports success, Save does nothing.
 */
namespace Tobrellan.Game;

[Pending]
public partial class YachtTaskManager : Singleton<YachtTaskManager>
{
    public bool Load() => true;
    public void Save() { }
}
