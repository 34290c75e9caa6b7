/*
 * Queues requests and carries them one by one over the web as forms. Send only puts a message into
 * the queue; Update starts the first one, watches the time limit and takes the answer when the
 * session has completed. Handle then repeats a failed sending or ends the message through Finish,
 * which frees the queue and tells the listener. The session status moves from idle to interacting
 * to handling and back, and decides what Update does next.
 */
using System.Text;
using System.Text.Json;
using Tobrellan.Game.DmNetwork;

namespace Tobrellan.Game;

public enum EMsgSessionStatus { EMSS_Idle, EMSS_Interactiving, EMSS_Handling }

/// <summary>A queue of requests to the makers' oldest server, sent one at a time. The game does not use it; an owner would call <see cref="Update"/> in every frame.</summary>
public class TbRpc
{
    /// <summary>
    /// Measured against the sum of Clock.Delta since the last sending, so a repeat gets the full
    /// time again.
    /// </summary>
    public const float cOvertime = 10;
    /// <summary>
    /// Counts the message under way too, as it stays in the queue until it ends.
    /// </summary>
    public const int cMaxWaitCount = 5;

    // What Send answers
    public const int NoRequest = 0, AlreadyQueued = 1, QueueIsFull = 2, Queued = 3, Offline = 4;

    /// <summary>
    /// The first sending and five repeats; the sixth failure ends the message with
    /// EMS_NetworkError.
    /// </summary>
    const int MostSendings = 6;

    static TbRpc? instance;
    /// <summary>
    /// Shared by all instances; the first number given out is 1.
    /// </summary>
    static uint sSeqNumber;

    /// <summary>
    /// The first entry is the one under way: Send adds at the end, and Handle repeats entry 0.
    /// </summary>
    readonly List<TbRpcMsg> mMessages = [];
    Task<WebAnswer>? mSession;
    int mRepeatCount;
    float mDelay;

    public static string cWebServer => Settings.Text("oldServer");

    public EMsgSessionStatus mSessionStatus { get; private set; }

    public static TbRpc Instance() => instance ??= new();

    public int Send(TbRpcMsg? msg)
    {
        // The order of the checks decides the answer: offline, even null gives Offline, and with
        // five messages queued a duplicate gives QueueIsFull.
        if (!CheckNetwork.Check())
            return Offline;
        if (msg is null)
            return NoRequest;
        if (mMessages.Count >= cMaxWaitCount)
            return QueueIsFull;
        // The opcode alone makes a duplicate, even if the bodies differ.
        if (mMessages.Exists(other => other.GetOpcode() == msg.GetOpcode()))
            return AlreadyQueued;
        mMessages.Add(msg);
        return Queued;
    }

    public int SendLogin(MsgListener? listener) => Send(new("dmuser/register", new(new Dictionary<string, string>
    {
        ["Name"] = "test",
        ["OS"] = $"{(int)EOS.E_Other}",
        ["FacebookID"] = Settings.Text("oldServerTestId"),
    }), listener));

    public void RecieveMessage() { }

    public void Update()
    {
        if (mSessionStatus == EMsgSessionStatus.EMSS_Idle)
        {
            if (mMessages.Count > 0)
                SendMessage(mMessages[0]);
        }
        else if ((mDelay += Clock.Delta) >= cOvertime)
        {
            // The limit is checked before the answer, and it empties the whole queue, including
            // messages not yet sent, without a call to their listeners.
            mMessages.Clear();
            Rest();
        }
        else if (mSessionStatus == EMsgSessionStatus.EMSS_Interactiving && mSession is { IsCompleted: true } session)
        {
            // Set before handling, so that the next Update does not take the same completed
            // session again.
            mSessionStatus = EMsgSessionStatus.EMSS_Handling;
            Handle(session.GetAwaiter().GetResult());
        }
    }

    public void SendMessage(TbRpcMsg msg)
    {
        // Must come before the form is built, since it writes the number into the body. A repeat
        // gets a new number.
        msg.SetSerialNumber(++sSeqNumber);
        // Escaping keeps a value from breaking the form: "a b&c" becomes "a%20b%26c".
        var form = string.Join('&', msg.GetBodyData().Select(static pair => $"{Uri.EscapeDataString(pair.Key)}={Uri.EscapeDataString(pair.Value)}"));
        mSession = Web.Send(new WebRequest(cWebServer + msg.GetOpcode(), "POST", Encoding.UTF8.GetBytes(form)) { BodyKind = "application/x-www-form-urlencoded" });
        (mDelay, mSessionStatus) = (0, EMsgSessionStatus.EMSS_Interactiving);
    }

    void Handle(WebAnswer answer)
    {
        if (answer.Ok)
            TakeAnswer(answer);
        else if (++mRepeatCount < MostSendings)
            SendMessage(mMessages[0]);
        else
            Finish(mMessages[0], EMsgStatus.EMS_NetworkError, null);
    }

    // After an answer that cannot be read, only the time limit goes on.
    void TakeAnswer(WebAnswer answer)
    {
        try
        {
            // Text that is not JSON, a JSON array, or a serial such as "abc" or "-1" throws here
            // or in the next line and ends in the catch below.
            var body = new TbRpcMsgBody(JsonSerializer.Deserialize<JsonElement>(answer.Body));
            var serial = uint.Parse(body.Pop(TbRpcMsg.SerialKey));
            // The listener runs inside this try, but Finish has set the status to idle by then, so
            // the filter lets the listener's own exceptions through. A serial that fits no message
            // leaves the queue as it is, and the next Update sends its first entry again.
            Finish(mMessages.Find(msg => msg.GetSerialNumber() == serial), EMsgStatus.EMS_Success, body);
        }
        catch (Exception problem) when (mSessionStatus == EMsgSessionStatus.EMSS_Handling && problem is JsonException or InvalidOperationException or FormatException or OverflowException)
        {
            Log.Warn($"The old server's answer makes no sense: {problem.Message}");
        }
    }

    void Finish(TbRpcMsg? msg, EMsgStatus status, TbRpcMsgBody? result)
    {
        // Resting and removing come before the notice, so the listener may queue the same opcode
        // again at once.
        Rest();
        if (msg is not null && mMessages.Remove(msg))
            msg.Notice(status, result);
    }

    /// <summary>
    /// The session may stay, because Update looks at it only while the status is
    /// EMSS_Interactiving.
    /// </summary>
    void Rest() => (mDelay, mRepeatCount, mSessionStatus) = (0, 0, EMsgSessionStatus.EMSS_Idle);
}
