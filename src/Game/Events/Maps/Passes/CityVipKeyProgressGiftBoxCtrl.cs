/*
 * Switches the pictures of one gift by comparing the keys bought with the number the gift asks
 * for, and by whether FestivalActivityData has it as received.
 */
namespace Tobrellan.Game;

/// <summary>A gift on the key strip: closed, ready to be opened, or taken.</summary>
public class CityVipKeyProgressGiftBoxCtrl : Component
{
    // From the template
    public int canReceivedKeyCount;
    public SceneObject giftBoxImageGo = null!;
    public SceneObject giftBoxSpineGo = null!;
    public SceneObject giftBoxReceivedImageGo = null!;
    public SceneObject freePromptGo = null!;

    public void RefreshGiftShowStates(int currentBuyKeyCount)
    {
        var received = currentBuyKeyCount >= canReceivedKeyCount && FestivalActivityData.Instance.GetIsReceivedVipKeyGift(canReceivedKeyCount);
        // With a gift at 5 keys, 3 bought leaves it closed and 5 makes it ready. Once received,
        // the closed image shows together with the received one.
        var ready = currentBuyKeyCount >= canReceivedKeyCount && !received;
        (giftBoxImageGo.Shown, giftBoxSpineGo.Shown, giftBoxReceivedImageGo.Shown) = (!ready, ready, received);
        SetFreePromptShowStates(ready);
    }

    public void SetFreePromptShowStates(bool isShow) => freePromptGo.Shown = isShow;
}
