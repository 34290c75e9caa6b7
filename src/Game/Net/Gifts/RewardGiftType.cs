/*
 * Tells PushGiftManager which list holds a gift; GiftTypeNum counts the kinds before it.
 */
namespace Tobrellan.Game;

public enum RewardGiftType
{
    RGT_PushNotificationGift,
    RGT_CompensationGift,
    RGT_DDNAGift,
    GiftTypeNum,
}
