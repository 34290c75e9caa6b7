using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Lets an object float on after a push and come to rest.</summary>
public sealed class Drift : Component
{
    const float Rest = 0.0001f;

    /// <summary>World units a second.</summary>
    public Vector2 Velocity { get; set; }

    /// <summary>The share of its speed that it loses each second.</summary>
    public float Damping { get; set; }

    /// <summary>A force for the length of one fixed step, on a thing that weighs 1.</summary>
    public void Push(Vector2 force) => Velocity += force * Clock.StepLength;

    public override void OnFrame()
    {
        if (Velocity == Vector2.Zero)
            return;
        Velocity *= Math.Max(0, 1 - Damping * Clock.Delta);
        if (Velocity.LengthSquared() < Rest * Rest)
            Velocity = Vector2.Zero;
        Object.Position += new Vector3(Velocity * Clock.Delta, 0);
    }
}
