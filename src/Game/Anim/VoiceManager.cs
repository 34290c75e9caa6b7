namespace Tobrellan.Game;

[Pending]
public partial class VoiceManager : Component
{
    public static void ChangeMusicSet(bool state, bool changeSound) { }
    public static void ChangeSoundSet(bool state, bool changeSound) { }
    public static void PlayTouch(bool IsPlay) { }
}
