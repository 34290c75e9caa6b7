/*
 * Two static signals mark the start and the end of a download: senders call SendEventMessage,
 * listeners use Sent, and no data travels along.
 */
namespace Tobrellan.Game.DremloCooking.EventDefine;

/// <summary>Told when content begins and ends to come.</summary>
public static class PatchEventDefine
{
    public static class StartDownload
    {
        public static readonly Signal Sent = new();

        public static void SendEventMessage() => Sent.Raise();
    }

    public static class FinishDownload
    {
        public static readonly Signal Sent = new();

        public static void SendEventMessage() => Sent.Raise();
    }
}
