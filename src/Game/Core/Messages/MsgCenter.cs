/*
 * Sets itself as the shared instance, then adds the UI and audio managers to its own object.
 */
namespace Tobrellan.Game;

public class MsgCenter : MonoBase
{
    public static MsgCenter? Instance;

    public override void OnCreate()
    {
        Instance = this;
        Object.Add<UIManager>();
        Object.Add<AudioManager>();
    }

    public void Dispatch(int areaCode, int eventCode, object? message) { }
}
