/*
 * Numbers the requests, replies and errors of the event protocol. Send raises the request codes on
 * Requested, and Reconnect picks the call to repeat by them. Requests run from 1 to 22 and replies
 * from 101 to 122, so the two ranges do not meet, but the distance between a request and its reply
 * is not constant. Being constants, the values are built into the code that names them.
 */
namespace Tobrellan.Game;

// The numbers of the old protocol
public partial class MessageLogicClient
{
    public const string WebServer = "";   // no request reads it
    public const char MSG_SEQ = '|';

    // Requests
    public const int MSG_C_LOGIN = 1;
    public const int MSG_C_SAVE = 2;
    public const int MSG_C_COMBO_COUNT = 3;
    public const int MSG_C_EVENT = 4;
    public const int MSG_C_MY_EVENT = 5;
    public const int MSG_C_UPDATE_MY_EVENT = 6;
    public const int MSG_C_QUERY_MY_EVENT_RANK = 7;
    public const int MSG_C_GET_EVENT_REWARD = 8;
    public const int MSG_C_LINK_FACEBOOK = 9;
    public const int MSG_C_QUERY_SAVE = 10;
    public const int MSG_C_MODIFY_NAME = 11;
    public const int MSG_C_DEL_USER = 12;
    public const int MSG_C_GET_GIFT = 13;
    /// <summary>
    /// Has no reply code, which shifts the pairs after it: up to MSG_C_GET_GIFT the reply is the
    /// request plus 101 (13 and 114), from MSG_C_DEL_GIFT on it is the request plus 100 (15 and
    /// 115).
    /// </summary>
    public const int MSG_C_ADD_GIFT = 14;
    public const int MSG_C_DEL_GIFT = 15;
    public const int MSG_C_DEL_MUL_GIFT = 16;
    public const int MSG_C_QUERY_FRIEND_SCORE = 17;
    public const int MSG_C_UPDATE_SCORE = 18;
    public const int MSG_C_UPDATE_COOKINGLEVEL = 19;
    public const int MSG_C_UPDATE_FACEBOOK_PHOTO = 20;
    public const int MSG_C_QUERY_PHOTO = 21;
    public const int MSG_C_LOG = 22;

    // Replies
    public const int MSG_S_REGISTER = 101;
    public const int MSG_S_LOGIN = 102;
    public const int MSG_S_SAVE = 103;
    public const int MSG_S_COMBO_COUNT = 104;
    public const int MSG_S_EVENT = 105;
    public const int MSG_S_MY_EVENT = 106;
    public const int MSG_S_UPDATE_MY_EVENT = 107;
    public const int MSG_S_QUERY_MY_EVENT_RANK = 108;
    public const int MSG_S_GET_EVENT_REWARD = 109;
    public const int MSG_S_LINK_FACEBOOK = 110;
    public const int MSG_S_QUERY_SAVE = 111;
    public const int MSG_S_MODIFY_NAME = 112;
    public const int MSG_S_DEL_USER = 113;
    public const int MSG_S_GET_GIFT = 114;
    public const int MSG_S_DEL_GIFT = 115;
    public const int MSG_S_DEL_MUL_GIFT = 116;
    public const int MSG_S_QUERY_FRIEND_SCORE = 117;
    public const int MSG_S_UPDATE_SCORE = 118;
    public const int MSG_S_UPDATE_COOKINGLEVEL = 119;
    public const int MSG_S_UPDATE_FACEBOOK_PHOTO = 120;
    public const int MSG_S_QUERY_PHOTO = 121;
    public const int MSG_S_LOG = 122;

    // Errors
    public const int MSG_ERROR = 404;
    /// <summary>
    /// The details count from 1 again and overlap with the requests: 4 is MSG_C_EVENT as well as
    /// DM_ERROR_MYSQL_CONN, so a number means nothing without its kind.
    /// </summary>
    public const int DM_ERROR_MESSAGE = 1;
    public const int DM_ERROR_DB_DATA = 2;
    public const int DM_ERROR_SEND_DATA = 3;
    public const int DM_ERROR_MYSQL_CONN = 4;
    public const int DM_ERROR_DB_EMPTY = 5;
    public const int DM_ERROR_UNKNOW = 6;
}
