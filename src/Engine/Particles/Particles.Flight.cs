/*
 * Sends out particles, moves them and lets them die. Start only sets flags and registers with
 * Motion; the first Move then runs Begin, and every Move runs Advance and returns whether anything
 * is still playing. Advance ages and moves the live ones before SendNew adds more, so new ones
 * start at age zero. The live ones fill the front of `all`, which the painting reads too.
 */
using System.Numerics;

namespace Tobrellan.Engine;

public sealed partial class Particles
{
    /// <summary>
    /// At this limit Send stops early, and what it leaves out is not made up later.
    /// </summary>
    const int Most = 2000;
    const float LongestStep = 0.05f;

    struct Particle
    {
        public Vector2 At, Speed;       // canvas units; from the object, or from the world's middle for those that stay behind
        public float Age, Life, Size, Turn, Spin;
    }

    Particle[] all = new Particle[16];
    int live;
    bool sending;
    bool isNew;
    float round;            // seconds since the round's start
    float debt;             // parts of particles still to send
    Vector2 last;           // where the object was

    bool IMoving.Move(float seconds)
    {
        if (isNew)
            Begin();
        Advance(seconds * PlaybackSpeed);
        return Playing;
    }

    // The first ones come at the end of the frame, when code has filled in what they shall be.
    void Start()
    {
        (sending, isNew) = (true, true);
        Motion.Add(this);
    }

    void Begin()
    {
        isNew = false;
        (round, debt) = (0, 0);
        last = Place;
        Send((int)MathF.Round(Burst.Draw(dice)));
        if (Prewarm && Loop)
        {
            // Plays one round plus the longest life in advance: with both at 1 second, about 40
            // steps of 0.05.
            for (var left = Length + Lifetime.High; left > 0; left -= LongestStep)
                Advance(LongestStep);
        }
    }

    Vector2 Place
    {
        get
        {
            var place = Object.Position;
            return new Vector2(place.X, place.Y) * Screen.PerUnit;
        }
    }

    void Advance(float seconds)
    {
        // Runs backwards because a dead one is overwritten by the last live one, which this pass
        // has already moved. Running forwards would skip it.
        for (var i = live - 1; i >= 0; i--)
        {
            ref var one = ref all[i];
            one.Age += seconds;
            if (one.Age >= one.Life)
            {
                one = all[--live];
                continue;
            }
            one.Speed += Pull * seconds;
            one.At += one.Speed * seconds;
            one.Turn += one.Spin * seconds;
        }
        if (sending)
            SendNew(seconds);
    }

    void SendNew(float seconds)
    {
        var place = Place;
        var way = Vector2.Distance(place, last);
        // Carries fractions over: at a rate of 10 and frames of 0.016 seconds, each adds 0.16, so
        // the seventh reaches 1.12, sends one and keeps 0.12.
        debt += Rate * seconds + RateByDistance * way / 100;
        var count = (int)debt;
        debt -= count;
        Send(count, last - place);
        last = place;

        round += seconds;
        if (round < Length)
            return;
        // Keeps the overshoot, so that rounds do not drift: 1.03 of a round of 1 goes on at 0.03.
        round -= Length;
        sending = Loop;
        if (sending)
            Send((int)MathF.Round(Burst.Draw(dice)));
    }

    // Those of one frame are spread along the way that the object went.
    void Send(int count, Vector2 way = default)
    {
        for (var i = 0; i < count && live < Most; i++)
        {
            if (live == all.Length)
                Array.Resize(ref all, live * 2);
            all[live++] = NewOne(way * (i / (float)count));
        }
    }

    Particle NewOne(Vector2 behind)
    {
        var angle = (Direction + dice.Float(-Cone / 2, Cone / 2)) * (MathF.PI / 180);
        var spread = dice.Float(0, MathF.Tau);
        // The root spreads them evenly over the disc: a draw of 0.25 gives half the radius, and
        // that inner disc holds a quarter of the area.
        var at = new Vector2(MathF.Cos(spread), MathF.Sin(spread)) * (Radius * MathF.Sqrt(dice.Float(0, 1)));
        var speed = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * Speed.Draw(dice);
        var size = Size.Draw(dice);
        if (StaysBehind)
        {
            var grown = Unit * Screen.PerUnit;
            // The 1 includes the object's position and the 0 leaves it out, as a speed has a
            // direction but no place.
            at = ToWorld(at * grown, 1) + behind;
            speed = ToWorld(speed * grown, 0);
            size *= grown * MathF.Abs(Object.Scale.X);
        }
        return new Particle { At = at, Speed = speed, Life = Math.Max(0.01f, Lifetime.Draw(dice)), Size = size, Turn = Turn.Draw(dice), Spin = Spin.Draw(dice) };
    }

    Vector2 ToWorld(Vector2 own, float place)
    {
        ref readonly var world = ref Object.ToWorld;
        return new Vector2(
            own.X * world.M11 + own.Y * world.M21 + place * Screen.PerUnit * world.M41,
            own.X * world.M12 + own.Y * world.M22 + place * Screen.PerUnit * world.M42);
    }
}
