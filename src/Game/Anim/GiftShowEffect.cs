/*
 * Relays PlayGiftAnim to a settable callback; the id is not passed on, and a null callback is
 * skipped.
 */
namespace Tobrellan.Game;

[Pending]
public partial class GiftShowEffect : Component
{
    public Action? showGiftCallback;
    public void PlayGiftAnim(int id) => showGiftCallback?.Invoke();
}
