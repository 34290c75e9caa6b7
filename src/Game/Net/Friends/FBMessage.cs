/*
 * Writes a heart or a request as marker words between bars, and reads the kind back by looking for
 * those markers anywhere in the text.
 */
namespace Tobrellan.Game;

/// <summary>Hearts and requests for them, written as text.</summary>
public static class FBMessage
{
    public const string MessageUnit = "|";
    public const string MessageTypeReq = "$Request";
    public const string MessageTypeRep = "$Response";
    public const string ReqEnergyPrefix = "$Energy";
    public const string GetEnergyReqStr = "send a request of take energy to you!";
    public const string GetEnergyRepStr = "give you 1 point energy!";

    public enum MessageAction
    {
        MA_Invaild = 0,
        MA_Request = 1,
        MA_Response = 2,
        /// <summary>
        /// Equals the last valid action, not one past it.
        /// </summary>
        MA_Num = 2,
    }

    public enum MessageBehavior
    {
        MB_Invaild = 0,
        MB_Energy = 1,
        MB_Num = 1,
    }

    /// <summary>
    /// The empty first and last pieces put a bar at both ends: a request with Count 1 gives
    /// "|$Request|$Energy|1|".
    /// </summary>
    public static string MakeGetEnergyMessage(string? Operater, int Count, bool IsReq) =>
        string.Join(MessageUnit, "", IsReq ? MessageTypeReq : MessageTypeRep, ReqEnergyPrefix, $"{Count}", "");

    /// <summary>
    /// The request marker is looked for first, so a text with both markers counts as a request.
    /// </summary>
    public static MessageAction GetMessageType(string Message) =>
        Message.Contains(MessageTypeReq) ? MessageAction.MA_Request
        : Message.Contains(MessageTypeRep) ? MessageAction.MA_Response
        : MessageAction.MA_Invaild;

    public static MessageBehavior GetMessageBehavior(string Message) => Message.Contains(ReqEnergyPrefix) ? MessageBehavior.MB_Energy : MessageBehavior.MB_Invaild;

    public static void AnalysisMessage(string Message, out MessageAction Action, out MessageBehavior Behavior, out int Count) =>
        (Action, Behavior, Count) = (GetMessageType(Message), GetMessageBehavior(Message), 1);
}
