namespace Tobrellan.Desktop;

/// <summary>A short sound, decoded once for all who play it.</summary>
sealed class Effect(byte[] file)
{
    readonly OpusStream stream = new(file);
    short[]? samples;
    int decoded;

    public int Channels => stream.Channels;

    int Length => stream.Length * stream.Channels;

    public ISamples Begin() => new Reader(this);

    // Only as far as somebody listens: the first play must not wait for the end.
    ReadOnlySpan<short> Decode(int start, int count)
    {
        samples ??= new short[Length];
        var end = Math.Min(start + count, Length);
        if (end > decoded)
            decoded += stream.Read(samples.AsSpan(decoded..end), loop: false);
        return samples.AsSpan(start..end);
    }

    sealed class Reader(Effect effect) : ISamples
    {
        int place;

        public int Channels => effect.Channels;

        public int Read(Span<short> target, bool loop)
        {
            var filled = 0;
            while (filled < target.Length)
            {
                if (place == effect.Length && loop)
                    place = 0;
                var part = effect.Decode(place, target.Length - filled);
                if (part.IsEmpty)
                    break;
                part.CopyTo(target[filled..]);
                place += part.Length;
                filled += part.Length;
            }
            return filled;
        }
    }
}
