using System.Buffers.Binary;
using System.Text;
using Concentus;
using Concentus.Enums;

namespace Tobrellan.Baker.Sound;

/// <summary>
/// Opus in an Ogg file. A loop is encoded with its own end before it and its own
/// start after it; players skip both, so the codec has settled where the loop closes.
/// </summary>
public static class OpusFile
{
    const int Frame = 960;      // samples in a packet: 20 ms
    const int Before = 4 * Frame;
    const int PageSeconds = 1;

    public static byte[] Write(Samples clip, int bitrate, bool loop)
    {
        var channels = clip.Channels();
        OpusCodecFactory.AttemptToUseNativeLibrary = false;
        var encoder = OpusCodecFactory.CreateEncoder(Samples.Rate, channels.Length, OpusApplication.OPUS_APPLICATION_AUDIO);
        encoder.Bitrate = bitrate;
        encoder.UseVBR = true;
        encoder.Complexity = 10;
        encoder.SignalType = OpusSignal.OPUS_SIGNAL_MUSIC;

        using var file = new MemoryStream();
        var pages = new OggPages(file);
        pages.Write([Head(channels.Length)], 0, first: true);
        pages.Write([Tags()], 0);

        var input = new float[Frame * channels.Length];
        var output = new byte[4000];
        var packets = new List<byte[]>();
        var frames = (Before + clip.Length + Frame - 1) / Frame;
        for (var frame = 0; frame < frames; frame++)
        {
            Fill(input, channels, frame * Frame - Before + encoder.Lookahead, loop);
            var size = encoder.Encode(input, Frame, output, output.Length);
            packets.Add(output[..size]);
            var last = frame == frames - 1;
            if (!last && packets.Count < PageSeconds * Samples.Rate / Frame)
                continue;
            pages.Write(packets, last ? Before + clip.Length : (frame + 1L) * Frame, last: last);
            packets.Clear();
        }
        return file.ToArray();
    }

    static void Fill(float[] input, float[][] channels, int start, bool loop)
    {
        var length = channels[0].Length;
        for (var i = 0; i < Frame; i++)
        {
            var place = start + i;
            var inside = place >= 0 && place < length;
            for (var channel = 0; channel < channels.Length; channel++)
                input[i * channels.Length + channel] = inside || loop ? channels[channel][(place % length + length) % length] : 0;
        }
    }

    static byte[] Head(int channels)
    {
        var head = new byte[19];
        "OpusHead"u8.CopyTo(head);
        head[8] = 1;
        head[9] = (byte)channels;
        BinaryPrimitives.WriteUInt16LittleEndian(head.AsSpan(10), Before);
        BinaryPrimitives.WriteInt32LittleEndian(head.AsSpan(12), Samples.Rate);
        return head;
    }

    static byte[] Tags()
    {
        var maker = Encoding.UTF8.GetBytes("Concentus");
        return [.. "OpusTags"u8, (byte)maker.Length, 0, 0, 0, .. maker, 0, 0, 0, 0];
    }
}
