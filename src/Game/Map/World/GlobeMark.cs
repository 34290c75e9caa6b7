namespace Tobrellan.Game;

/// <summary>A picture on the canvas that stands on a point of the globe: upright, smaller towards the rim, and gone behind it.</summary>
public sealed class GlobeMark : Component
{
    const float Rim = 0.16f;     // it shrinks away over this last part of the front

    /// <summary>From the middle of the globe.</summary>
    public Vector3 Direction;

    /// <summary>Degrees by which it leans outwards at the sides.</summary>
    public float Lean;

    /// <summary>Above the ground, in radii of the globe.</summary>
    public float Height;

    /// <summary>Less than 1 where others stand close by.</summary>
    public float Size = 1;

    /// <summary>Off: hidden wherever it stands.</summary>
    public bool IsThere = true;

    public void Follow(SceneObject globe, Camera camera)
    {
        var seen = Vector3.Transform(Direction, globe.Rotation);
        var facing = -seen.Z;
        Object.Shown = IsThere && facing > 0;
        if (!Object.Shown)
            return;
        var zoom = WorldCameraManager.contMinCameraSize / camera.HalfHeight;
        Object.Box!.Offset = camera.ToScreen(globe.Position + seen * TheEarthCtrl.Radius * (1 + Height)) - Screen.Size / 2;
        Object.LocalScale = new Vector3(Size * (0.72f + 0.28f * facing) * Math.Min(1, facing / Rim) * Math.Min(zoom, MathF.Sqrt(zoom)));
        Object.LocalAngles = new Vector3(0, 0, -Lean * seen.X);
    }
}
