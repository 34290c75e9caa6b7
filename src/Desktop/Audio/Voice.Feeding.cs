using static SDL.SDL3;

namespace Tobrellan.Desktop;

// SDL holds half a second, so that nobody hears a busy moment of the game. What it has not played yet can be taken
// back: a sound that stops or pauses fades within 10 ms from where it is, instead of clicking.
sealed unsafe partial class Voice
{
    const int Ahead = OpusStream.Rate / 2;
    const int Kept = 2 * Ahead;
    const int Part = OpusStream.Rate / 20;      // divides Kept: a part never goes round the ring's end
    const int Fade = OpusStream.Rate / 100;

    readonly short[] ring = new short[Kept * 2];
    readonly short[] faded = new short[Part * 2];
    long decoded;                               // samples of each channel that were written to the ring
    long given;                                 // and those of them that SDL has
    bool ended;                                 // SDL has the last one

    int FrameBytes => samples.Channels * sizeof(short);

    void Empty()
    {
        SDL_ClearAudioStream(stream);
        (decoded, given, ended) = (0, 0, false);
    }

    void Feed()
    {
        while (!ended && SDL_GetAudioStreamQueued(stream) < Ahead * FrameBytes)
        {
            if (given == decoded)
                decoded += samples.Read(ring.AsSpan(InRing(decoded), Part * samples.Channels), Sound!.Loop) / samples.Channels;
            ended = given == decoded;
            if (ended)
                SDL_FlushAudioStream(stream);
            else
                Give(Part);
        }
    }

    void TakeBack()
    {
        ended = false;
        SDL_LockAudioStream(stream);
        given -= Math.Min(given, SDL_GetAudioStreamQueued(stream) / FrameBytes);
        SDL_ClearAudioStream(stream);
        if (!ready)
        {
            var place = given;
            Give(Fade, from: 1, to: 0);
            given = place;
        }
        SDL_FlushAudioStream(stream);
        SDL_UnlockAudioStream(stream);
    }

    /// <summary>Hands SDL the next samples, as far as they are decoded, growing or fading on the way.</summary>
    void Give(int most, float from = 1, float to = 1)
    {
        var count = (int)Math.Min(Math.Min(most, decoded - given), Kept - given % Kept) * samples.Channels;
        var next = ring.AsSpan(InRing(given), count);
        if (from != to)
        {
            for (var i = 0; i < count; i++)
                faded[i] = (short)(next[i] * (from + (to - from) * i / count));
            next = faded.AsSpan(0, count);
        }
        fixed (short* data = next)
            SDL_PutAudioStreamData(stream, (nint)data, count * sizeof(short));
        given += count / samples.Channels;
    }

    int InRing(long place) => (int)(place % Kept) * samples.Channels;
}
