using System.Buffers.Binary;

namespace Tobrellan.Desktop;

/// <summary>The packets of an Ogg file with one stream, and the place of its last sample.</summary>
readonly record struct OggPackets(List<ReadOnlyMemory<byte>> Packets, int End)
{
    const int PageHead = 27;

    public static OggPackets Read(byte[] file)
    {
        var packets = new List<ReadOnlyMemory<byte>>();
        var end = 0L;
        byte[] begun = [];
        for (var page = 0; page < file.Length;)
        {
            if (!file.AsSpan(page).StartsWith("OggS"u8))
                throw new InvalidDataException($"no Ogg page at byte {page}");
            end = BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(page + 6));
            var sizes = file.AsSpan(page + PageHead, file[page + PageHead - 1]);
            var start = page + PageHead + sizes.Length;
            var place = start;
            foreach (var size in sizes)
            {
                place += size;
                if (size == byte.MaxValue)
                    continue;
                packets.Add(begun.Length == 0 ? file.AsMemory(start..place) : (byte[])[.. begun, .. file.AsSpan(start..place)]);
                begun = [];
                start = place;
            }
            // A packet may go on in the next page.
            if (start < place)
                begun = [.. begun, .. file.AsSpan(start..place)];
            page = place;
        }
        return new OggPackets(packets, (int)end);
    }
}
