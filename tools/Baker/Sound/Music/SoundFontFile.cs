using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Text;
using MeltySynth;
using NVorbis;

namespace Tobrellan.Baker.Sound;

/// <summary>
/// Opens a sound font in an SF3 file. There every sample is a small Ogg Vorbis file, but the player knows only plain
/// ones: they are decoded and laid out anew in memory.
/// </summary>
public static class SoundFontFile
{
    const int SampleHeader = 46;
    const int Silence = 46;

    /// <summary>Decodes only what the wanted presets (bank, program) play: a tenth of the font for most tunes.</summary>
    public static SoundFont Open(string path, HashSet<(int Bank, int Program)> wanted)
    {
        var chunks = Chunks(File.ReadAllBytes(path));
        var headers = chunks["shdr"].ToArray();
        var samples = new short[headers.Length / SampleHeader - 1][];
        Array.Fill(samples, new short[Silence]);
        Parallel.ForEach(Played(chunks, wanted), i => samples[i] = Decode(chunks["smpl"], headers.AsSpan(i * SampleHeader)));
        Place(samples, headers);
        return new SoundFont(Plain(chunks, headers, samples));
    }

    /// <summary>Presets name instruments (generator 41), instruments name samples (generator 53).</summary>
    static HashSet<int> Played(Dictionary<string, ReadOnlyMemory<byte>> chunks, HashSet<(int Bank, int Program)> wanted)
    {
        var presets = chunks["phdr"].ToArray();
        var instruments = Enumerable.Range(0, presets.Length / 38 - 1)
            .Where(i => wanted.Contains((Word(presets, i * 38 + 22), Word(presets, i * 38 + 20))))
            .SelectMany(i => Named(41, presets, i * 38 + 24, 38, chunks["pbag"].Span, chunks["pgen"].Span));
        var headers = chunks["inst"].ToArray();
        return [.. instruments.Distinct().SelectMany(i => Named(53, headers, i * 22 + 20, 22, chunks["ibag"].Span, chunks["igen"].Span))];
    }

    static List<int> Named(int generator, byte[] headers, int place, int size, ReadOnlySpan<byte> bags, ReadOnlySpan<byte> generators)
    {
        var named = new List<int>();
        var first = Word(bags, Word(headers, place) * 4);
        var end = Word(bags, Word(headers, place + size) * 4);
        for (var i = first; i < end; i++)
            if (Word(generators, i * 4) == generator)
                named.Add(Word(generators, i * 4 + 2));
        return named;
    }

    static int Word(ReadOnlySpan<byte> bytes, int place) => BinaryPrimitives.ReadUInt16LittleEndian(bytes[place..]);

    static short[] Decode(ReadOnlyMemory<byte> packed, ReadOnlySpan<byte> header)
    {
        var start = BinaryPrimitives.ReadInt32LittleEndian(header[20..]);
        var end = BinaryPrimitives.ReadInt32LittleEndian(header[24..]);
        using var reader = new VorbisReader(new MemoryStream(packed[start..end].ToArray()));
        var sound = new float[reader.TotalSamples * reader.Channels];
        var count = 0;
        for (int read; count < sound.Length && (read = reader.ReadSamples(sound, count, sound.Length - count)) > 0;)
            count += read;
        var samples = new short[count];
        for (var i = 0; i < count; i++)
            samples[i] = (short)Math.Clamp(sound[i] * 32767, -32768, 32767);
        return samples;
    }

    /// <summary>One sample after the other, with the silence between them that players rely on.</summary>
    static void Place(short[][] samples, byte[] headers)
    {
        var place = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            var header = headers.AsSpan(i * SampleHeader);
            Move(header[28..], place, samples[i].Length);
            Move(header[32..], place, samples[i].Length);
            BinaryPrimitives.WriteInt32LittleEndian(header[20..], place);
            BinaryPrimitives.WriteInt32LittleEndian(header[24..], place + samples[i].Length);
            header[44] &= 0xef;
            place += samples[i].Length + Silence;
        }
    }

    static void Move(Span<byte> loopPoint, int place, int length) =>
        BinaryPrimitives.WriteInt32LittleEndian(loopPoint, place + Math.Min(length, BinaryPrimitives.ReadInt32LittleEndian(loopPoint)));

    /// <summary>Some writers pad chunks of odd length, some don't.</summary>
    static Dictionary<string, ReadOnlyMemory<byte>> Chunks(byte[] file)
    {
        var chunks = new Dictionary<string, ReadOnlyMemory<byte>>();
        for (var place = 12; place < file.Length - 8;)
        {
            if (!char.IsAsciiLetter((char)file[place]))
                place++;
            var name = Encoding.ASCII.GetString(file, place, 4);
            var size = BinaryPrimitives.ReadInt32LittleEndian(file.AsSpan(place + 4));
            if (name != "LIST")
                chunks[name] = file.AsMemory(place + 8, size);
            place += name == "LIST" ? 12 : 8 + size;
        }
        return chunks;
    }

    static MemoryStream Plain(Dictionary<string, ReadOnlyMemory<byte>> chunks, byte[] headers, short[][] samples)
    {
        string[] tables = ["phdr", "pbag", "pmod", "pgen", "inst", "ibag", "imod", "igen"];
        var size = samples.Sum(sample => sample.Length + Silence) * 2 + tables.Sum(name => chunks[name].Length) + headers.Length;
        var file = new MemoryStream(size + 1000);
        Chunk("RIFF", () =>
        {
            file.Write("sfbk"u8);
            Chunk("LIST", () =>
            {
                file.Write("INFO"u8);
                Chunk("ifil", () => file.Write([2, 0, 1, 0]));
                Chunk("isng", () => file.Write("EMU8000\0"u8));
                Chunk("INAM", () => file.Write("Band\0\0"u8));
            });
            Chunk("LIST", () =>
            {
                file.Write("sdta"u8);
                Chunk("smpl", WriteSamples);
            });
            Chunk("LIST", () =>
            {
                file.Write("pdta"u8);
                foreach (var name in tables)
                    Chunk(name, () => file.Write(chunks[name].Span));
                Chunk("shdr", () => file.Write(headers));
            });
        });
        file.Position = 0;
        return file;

        void WriteSamples()
        {
            ReadOnlySpan<byte> silence = stackalloc byte[Silence * 2];
            foreach (var sample in samples)
            {
                file.Write(MemoryMarshal.AsBytes(sample.AsSpan()));
                file.Write(silence);
            }
        }

        // The size stands before the data, and is known after it.
        void Chunk(string name, Action write)
        {
            file.Write(Encoding.ASCII.GetBytes(name));
            file.Write(stackalloc byte[4]);
            var start = (int)file.Position;
            write();
            BinaryPrimitives.WriteInt32LittleEndian(file.GetBuffer().AsSpan(start - 4), (int)file.Position - start);
        }
    }
}
