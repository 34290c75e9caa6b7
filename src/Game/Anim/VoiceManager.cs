namespace Tobrellan.Game;

[Pending]
public partial class VoiceManager : Component
{
    public static void PlayTouch(bool IsPlay) { }
}
