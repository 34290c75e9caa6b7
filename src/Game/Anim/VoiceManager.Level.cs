/*
 * Groups the static sound calls for a level, so that level code can make them without holding a
 * VoiceManager instance.
 */
namespace Tobrellan.Game;

// Sounds of a level.
public partial class VoiceManager
{
    public static void PlayGameSceneBg(bool IsPlay) { }
    public static void StopAllSound() { }
    public static void PlayComboSound(int count, bool IsPlay) { }
    public static void PlayCustomerSound(int customerSoundId, int customerSoundState, bool IsPlay) { }
    public static void PlayPay(bool IsPlay) { }
    public static void PlayPutBreadSound(bool IsPlay) { }
}
