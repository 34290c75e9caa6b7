/*
 * Bundles a request's opcode, its form body and the listener for its end. TbRpc numbers it at each
 * sending and calls Notice when it is done.
 */
namespace Tobrellan.Game;

public enum EMsgStatus { EMS_Success, EMS_NetworkError, EMS_HttpError, EMS_Overtime }

/// <summary>
/// TbRpc passes the answer's body with EMS_Success and null with EMS_NetworkError.
/// </summary>
public delegate void MsgListener(EMsgStatus status, TbRpcMsgBody? result);

/// <summary>One request to the old server.</summary>
public class TbRpcMsg(string opcode, TbRpcMsgBody? body, MsgListener? listener)
{
    public const string SerialKey = "serialNumber";

    readonly string mOpcode = opcode;
    readonly TbRpcMsgBody mBody = body ?? new();
    readonly MsgListener? mCallback = listener;
    uint mSerialNumber;

    public string GetOpcode() => mOpcode;
    public uint GetSerialNumber() => mSerialNumber;
    public Dictionary<string, string> GetBodyData() => mBody.Data();
    public string GetValue(string key) => mBody.Pop(key);

    /// <summary>
    /// Keeps the number for matching the answer and puts it into the body; a later number replaces
    /// the earlier one in both.
    /// </summary>
    public void SetSerialNumber(uint number) => mBody.Push(SerialKey, $"{mSerialNumber = number}");

    public void Notice(EMsgStatus status, TbRpcMsgBody? result) => mCallback?.Invoke(status, result);
}
