/*
 * TurnToTween goes from a start to fixed angles and writes the whole turn in each frame.
 * TurnByTween keeps no start: it adds only what is new since its last frame, so other changes to
 * the angle survive.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Turns an object to an angle, the shortest way.</summary>
sealed class TurnToTween(SceneObject thing, Vector3 angles, double seconds) : Tween(thing, seconds)
{
    readonly Quaternion to = Turn.Of(angles);
    Vector3 fromAngles;
    Quaternion from;
    bool isFlat;

    private protected override void ReadStart() => SetStart(thing.LocalAngles);

    private protected override void SetStart(object value)
    {
        fromAngles = (Vector3)value;
        from = Turn.Of(fromAngles);
        // With X and Y at 0 on both sides, only Z has to change and no quaternion is needed.
        isFlat = fromAngles is { X: 0, Y: 0 } && angles is { X: 0, Y: 0 };
    }

    private protected override void Apply(float share)
    {
        // Writes the angles as given, not a form worked out from a quaternion.
        if (share == 1)
            thing.LocalAngles = angles;
        else if (isFlat)
            thing.LocalAngles = new Vector3(0, 0, fromAngles.Z + Turn.Difference(fromAngles.Z, angles.Z) * share);
        else
            thing.LocalRotation = Quaternion.Slerp(from, to, share);
    }
}

/// <summary>Adds to the present angle in every frame, so that two of them add up. Full turns count.</summary>
sealed class TurnByTween(SceneObject thing, Vector3 angles, double seconds) : Tween(thing, seconds)
{
    float done;

    internal override void Rewind()
    {
        // Must come before the base call, which applies 0: otherwise that step would take back the
        // turn already made.
        done = 0;
        base.Rewind();
    }

    private protected override void ReadStart() => done = 0;

    private protected override void Apply(float share)
    {
        // Over loops the turn goes on: 90 degrees, halfway through the third loop, is 2.5 * 90 =
        // 225 in all. Back and forth, the share itself runs back, so the steps turn negative.
        var whole = Turns ? share : Cycle + share;
        var step = angles * (whole - done);
        done = whole;
        if (step is { X: 0, Y: 0 })
            thing.LocalAngles += step;
        else
            thing.LocalRotation *= Turn.Of(step);
    }
}
