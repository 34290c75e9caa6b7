using System.Numerics;

namespace Tobrellan.Engine;

public sealed partial class SceneObject
{
    Vector3 localPosition;          // for boxes x and y come from the anchors and the offset
    Vector3 localAngles;
    Vector3 localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool worldIsOld = true;

    /// <summary>Grows whenever the object's place in the world may have changed.</summary>
    internal int PlaceVersion;

    /// <summary>The rectangle of UI objects; null for plain ones.</summary>
    public Box? Box { get; private set; }

    /// <summary>From the parent's pivot, in the parent's units.</summary>
    public Vector3 LocalPosition
    {
        get => Box is null ? localPosition : new Vector3(Box.AnchorPoint + Box.Offset, localPosition.Z);
        set
        {
            if (Gone)
                return;
            localPosition = value;
            if (Box is not null)
                Box.Offset = new Vector2(value.X, value.Y) - Box.AnchorPoint;
            Moved();
        }
    }

    /// <summary>Degrees about x, y and z; applied z first, then x, then y. Positive z turns counterclockwise.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            if (Gone)
                return;
            if (value.X == 0 && value.Y == 0)
            {
                localAngles = new Vector3(0, 0, Turn.Wrap(value.Z));
                localRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, value.Z * (MathF.PI / 180));
            }
            else
            {
                localRotation = Turn.Of(value);
                localAngles = Turn.Angles(localRotation);
            }
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (Gone)
                return;
            localRotation = Quaternion.Normalize(value);
            localAngles = Turn.Angles(localRotation);
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (Gone || localScale == value)
                return;
            localScale = value;
            Moved();
        }
    }

    /// <summary>In the world, where 1 unit is 100 canvas units.</summary>
    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.FromWorldPoint(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Parent.Rotation * localRotation;
        set => LocalRotation = Parent is null ? value : Quaternion.Inverse(Parent.Rotation) * value;
    }

    public Vector3 Angles
    {
        get => Parent is null ? localAngles : Turn.Angles(Rotation);
        set => Rotation = Turn.Of(value);
    }

    /// <summary>The scale in the world, as far as one can be told for turned parents.</summary>
    public Vector3 Scale
    {
        get
        {
            var scale = localScale;
            for (var above = Parent; above is not null; above = above.Parent)
                scale *= above.localScale;
            return scale;
        }
    }

    /// <summary>From this object's space to the world's.</summary>
    public ref readonly Matrix4x4 ToWorld
    {
        get
        {
            if (worldIsOld)
                WorkOutWorld();
            return ref toWorld;
        }
    }

    public Vector3 ToWorldPoint(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// <summary>A world point in this object's space. A z scale of 0, common in dialogs, does not get in the way.</summary>
    public Vector3 FromWorldPoint(Vector3 world)
    {
        ref readonly var matrix = ref ToWorld;
        if (Matrix4x4.Invert(matrix, out var inverse))
            return Vector3.Transform(world, inverse);
        // Flat: solve x and y alone.
        var across = matrix.M11 * matrix.M22 - matrix.M12 * matrix.M21;
        if (across == 0)
            return Vector3.Zero;
        float x = world.X - matrix.M41, y = world.Y - matrix.M42;
        return new Vector3((x * matrix.M22 - y * matrix.M21) / across, (y * matrix.M11 - x * matrix.M12) / across, 0);
    }

    // Below an old place every place is old, so the walk ends there.
    internal void Moved()
    {
        if (worldIsOld)
            return;
        worldIsOld = true;
        PlaceVersion++;
        foreach (var child in Children)
            child.Moved();
    }

    internal void TakeBox(Box box)
    {
        Box = box;
        box.TakePlace(localPosition);
        Moved();
    }

    internal void ParentChanged()
    {
        Box?.ParentResized();
        Moved();
    }

    internal void LeaveParent(WorldPlace place)
    {
        var boxOffset = Box?.Offset;
        Detach();
        (localPosition, localRotation, localScale) = (place.Position, place.Rotation, place.Scale);
        localAngles = Turn.Angles(localRotation);
        if (Box is not null && boxOffset is not null)
            Box.Freeze(place.Position);
        worldIsOld = true;
    }

    void WorkOutWorld()
    {
        worldIsOld = false;
        var position = LocalPosition;
        var matrix = Matrix4x4.CreateFromQuaternion(localRotation);
        matrix.M11 *= localScale.X; matrix.M12 *= localScale.X; matrix.M13 *= localScale.X;
        matrix.M21 *= localScale.Y; matrix.M22 *= localScale.Y; matrix.M23 *= localScale.Y;
        matrix.M31 *= localScale.Z; matrix.M32 *= localScale.Z; matrix.M33 *= localScale.Z;
        matrix.Translation = position;
        toWorld = Parent is null ? matrix : matrix * Parent.ToWorld;
    }
}

/// <summary>Where an object stands in the world, to be kept when its parent changes.</summary>
readonly record struct WorldPlace(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static WorldPlace Of(SceneObject thing) => new(thing.Position, thing.Rotation, thing.Scale);

    public void PutBack(SceneObject thing)
    {
        thing.Position = Position;
        thing.Rotation = Rotation;
        var above = thing.Parent?.Scale ?? Vector3.One;
        thing.LocalScale = new Vector3(Part(Scale.X, above.X), Part(Scale.Y, above.Y), Part(Scale.Z, above.Z));
    }

    static float Part(float whole, float above) => above == 0 ? 0 : whole / above;
}
