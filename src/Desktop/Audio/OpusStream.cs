using System.Buffers.Binary;
using Concentus;

namespace Tobrellan.Desktop;

/// <summary>
/// Decodes an Opus file as it is asked for. The file of a loop begins with its own end, which is skipped: so the
/// codec has settled when the loop closes, and nothing clicks.
/// </summary>
sealed class OpusStream : ISamples
{
    public const int Rate = 48000;
    const int Frame = Rate / 50;        // samples in a packet
    const int FirstSound = 2;           // after two packets about the file

    readonly List<ReadOnlyMemory<byte>> packets;
    readonly IOpusDecoder decoder;
    readonly short[] frame;
    readonly int skipped;
    readonly int end;
    int packet = FirstSound;
    int place;                          // of the next sample, with what is skipped

    static OpusStream() => OpusCodecFactory.AttemptToUseNativeLibrary = false;

    public OpusStream(byte[] file)
    {
        (packets, end) = OggPackets.Read(file);
        var head = packets[0].Span;
        if (!head.StartsWith("OpusHead"u8))
            throw new InvalidDataException("no Opus in it");
        Channels = head[9];
        skipped = BinaryPrimitives.ReadUInt16LittleEndian(head[10..]);
        decoder = OpusCodecFactory.CreateDecoder(Rate, Channels);
        frame = new short[Frame * Channels];
    }

    public int Channels { get; }

    /// <summary>In samples of one channel.</summary>
    public int Length => end - skipped;

    public int Read(Span<short> target, bool loop)
    {
        var filled = 0;
        while (filled < target.Length)
        {
            if (place == end && loop && Length > 0)
                Rewind();
            if (place == end)
                break;
            var inside = place % Frame;
            if (inside == 0)
                decoder.Decode(packets[packet++].Span, frame, Frame, false);
            var stop = Math.Min(Frame, inside + end - place);
            var from = Math.Clamp(inside + skipped - place, inside, stop);
            var count = Math.Min((stop - from) * Channels, target.Length - filled);
            frame.AsSpan(from * Channels, count).CopyTo(target[filled..]);
            filled += count;
            place += from - inside + count / Channels;
        }
        return filled;
    }

    void Rewind()
    {
        decoder.ResetState();
        packet = FirstSound;
        place = 0;
    }
}
