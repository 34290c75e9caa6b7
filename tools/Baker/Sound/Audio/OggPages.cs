using System.Buffers.Binary;

namespace Tobrellan.Baker.Sound;

/// <summary>Writes the pages of an Ogg file with one stream.</summary>
public sealed class OggPages(Stream file)
{
    static readonly uint[] sums = [.. Enumerable.Range(0, 256).Select(Sum)];

    int number;

    public void Write(IReadOnlyList<byte[]> packets, long end, bool first = false, bool last = false)
    {
        var sizes = packets.SelectMany(packet => Enumerable.Repeat((byte)255, packet.Length / 255).Append((byte)(packet.Length % 255))).ToArray();
        var page = new byte[27 + sizes.Length + packets.Sum(packet => packet.Length)];
        "OggS"u8.CopyTo(page);
        page[5] = (byte)((first ? 2 : 0) | (last ? 4 : 0));
        BinaryPrimitives.WriteInt64LittleEndian(page.AsSpan(6), end);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(14), 1);
        BinaryPrimitives.WriteInt32LittleEndian(page.AsSpan(18), number++);
        page[26] = (byte)sizes.Length;
        sizes.CopyTo(page, 27);
        var place = 27 + sizes.Length;
        foreach (var packet in packets)
        {
            packet.CopyTo(page, place);
            place += packet.Length;
        }
        BinaryPrimitives.WriteUInt32LittleEndian(page.AsSpan(22), page.Aggregate(0u, (sum, value) => (sum << 8) ^ sums[(sum >> 24) ^ value]));
        file.Write(page);
    }

    static uint Sum(int value)
    {
        var sum = (uint)value << 24;
        for (var bit = 0; bit < 8; bit++)
            sum = (sum & 0x80000000) != 0 ? (sum << 1) ^ 0x04c11db7 : sum << 1;
        return sum;
    }
}
