/*
 * Gathers the static calls for music, touch sounds and their settings. StopAll is marked new
 * because it hides an inherited member of that name.
 */
namespace Tobrellan.Game;

[Pending]
public partial class VoiceManager : Component
{
    public static void ChangeMusicSet(bool state, bool changeSound) { }
    public static void ChangeSoundSet(bool state, bool changeSound) { }
    public static void PlayTouch(bool IsPlay) { }
    public static void PlayMusic(int id, float volum, bool loop) { }
    public static void StopMusic() { }
    public static new void StopAll() { }
    public static void Release() { }
}
