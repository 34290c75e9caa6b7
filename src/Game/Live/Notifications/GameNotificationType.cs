/*
 * Kinds of reminder, whose numbers PlayerRuntimeData is given to store and check the player's
 * consent.
 */
namespace Tobrellan.Game.GameNotifications;

public enum GameNotificationType
{
    GNT_SlotMachine = 10001,
    GNT_Advertising = 10002,
    GNT_ActiveGiftPack = 10003,
    GNT_ReceiveHeart = 10004,
    GNT_NewActivity = 10005,
}
