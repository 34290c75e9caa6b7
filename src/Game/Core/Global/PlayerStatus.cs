/*
 * Holds the game and connection status in static fields; the Change methods overwrite them without
 * checking the step from old to new, and return true in every case.
 */
namespace Tobrellan.Game;

/// <summary>What the player is busy with, and how the event server knows him.</summary>
public static class PlayerStatus
{
    public static EPlayerConnectStatus PlayerCS;
    public static EPlayerGameStatus PlayerGS;

    public enum EPlayerConnectStatus
    {
        EPCS_Invaild = 0,
        EPCS_Offline = 1,
        EPCS_Logining = 2,
        EPCS_Logined = 3,
        /// <summary>
        /// Equal to the last status, not the number of names, so it cannot be told from
        /// EPCS_Logined.
        /// </summary>
        EPCS_Num = 3,
    }

    public enum EPlayerGameStatus
    {
        EPGS_Invaild = 0,
        EPGS_Idle = 1,
        EPGS_WaitCompareVersion = 2,
        EPGS_WaitLinkFacebook = 3,
        EPGS_WaitSendLinkFacebook = 4,
        EPGS_WaitLoadServerData = 5,
        EPGS_Busyness = 6,
        EPGS_Study = 7,
        EPGS_Cooking = 8,
        /// <summary>
        /// The same here: 8 is also EPGS_Cooking.
        /// </summary>
        EPGS_Num = 8,
    }

    public static bool ChangeGameStatus(EPlayerGameStatus status)
    {
        PlayerGS = status;
        return true;
    }

    public static bool ChangeConnectStatus(EPlayerConnectStatus status)
    {
        PlayerCS = status;
        return true;
    }
}
