/*
 * Flattens a mesh into triangles on the canvas and keeps the lists between frames. Setting the
 * mesh or sprite runs Lay, which places the corners on the sprite and asks for a new turn. Paint
 * runs Turn only when that is due or the object's place has changed; Turn moves the points, casts
 * the light and drops what faces away. The lists are then drawn in one call, with the page's
 * shader or the effect's paint.
 */
using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

/// <summary>Shows a picture on a mesh that turns in space, such as the globe. Triangles that face away are dropped.</summary>
public sealed class MeshView : SceneVisual
{
    Mesh? mesh;
    Sprite? sprite;
    SKPoint[] points = [];
    SKPoint[] spots = [];
    ushort[] corners = [];
    SKColor[]? shades;
    readonly SKPaint plain = new();
    SKShader? page;
    int seenPlace = -1;

    public Mesh? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            // Turn and CastLight take their counts from these lists, so they must match the mesh
            // before the next Paint.
            points = new SKPoint[value?.Points.Length ?? 0];
            corners = new ushort[value?.Corners.Length ?? 0];
            Lay();
        }
    }

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            sprite = value;
            // The shader belongs to the former sprite's page; the next Paint without an effect
            // makes a new one.
            page?.Dispose();
            page = null;
            Lay();
        }
    }

    /// <summary>The colour that falls on a point which lies in this direction from the middle. Asked when the mesh has turned.</summary>
    public Func<Vector3, Color>? Light { get; set; }

    protected internal override SKRect Bounds =>
        mesh is null ? SKRect.Empty : new SKRect(-mesh.Radius, -mesh.Radius, mesh.Radius, mesh.Radius);

    internal override void Paint(Pen pen, float alpha)
    {
        if (mesh is null || sprite is not { HasPixels: true } || !SeesBall(pen))
            return;
        if (seenPlace != SeenPlace)
            Turn();
        var tinted = Paints.Of(Tint, alpha);
        var paint = plain;
        if (Effect is not null)
        {
            paint = Effect.Wear(sprite, new SKRect(0, 0, sprite.Size.X, sprite.Size.Y), borders: false, tinted);
        }
        else
        {
            plain.Shader = page ??= Page();
            // The one paint serves every tint, so colour and filter are set anew each time.
            plain.Color = tinted.Color;
            plain.ColorFilter = tinted.ColorFilter;
        }
        // Turn has already brought the points into the picture's space, so only the view is still
        // to be applied.
        pen.UseView();
        pen.Canvas.DrawVertices(SKVertexMode.Triangles, points, spots, shades, SKBlendMode.Modulate, corners, paint);
    }

    // A ball's outline is the same however it is turned.
    bool SeesBall(Pen pen)
    {
        var middle = Object.Position * Screen.PerUnit;
        var scale = Object.Scale;
        // The largest scale is taken for all directions, since a turn may bring any axis into the
        // picture.
        var reach = mesh!.Radius * Screen.PerUnit * MathF.Max(MathF.Abs(scale.X), MathF.Max(MathF.Abs(scale.Y), MathF.Abs(scale.Z)));
        return pen.Sees(new SKRect(middle.X - reach, -middle.Y - reach, middle.X + reach, -middle.Y + reach));
    }

    void Turn()
    {
        seenPlace = SeenPlace;
        ref readonly var world = ref Object.ToWorld;
        for (var i = 0; i < points.Length; i++)
        {
            var point = Vector3.Transform(mesh!.Points[i], world);
            // Depth is left out and y is flipped, as the picture's y runs down.
            points[i] = new SKPoint(point.X * Screen.PerUnit, -point.Y * Screen.PerUnit);
        }
        CastLight();
        // Dropped triangles shrink to a point, so that the lists keep their lengths.
        for (var i = 0; i < corners.Length; i += 3)
        {
            // Read from the mesh, as the own list may have lost these corners in an earlier turn.
            var (a, b, c) = (mesh!.Corners[i], mesh.Corners[i + 1], mesh.Corners[i + 2]);
            var (pa, pb, pc) = (points[a], points[b], points[c]);
            // With y down a positive value means clockwise: (0,0), (1,0), (0,1) gives 1 and is
            // kept. Triangles seen edge-on give 0 and are dropped.
            var faces = (pb.X - pa.X) * (pc.Y - pa.Y) - (pb.Y - pa.Y) * (pc.X - pa.X) > 0;
            (corners[i], corners[i + 1], corners[i + 2]) = faces ? (a, b, c) : (a, a, a);
        }
    }

    void CastLight()
    {
        if (Light is null)
            return;
        if (shades?.Length != points.Length)
            shades = new SKColor[points.Length];
        // Only the rotation is used, so place and scale do not change the direction. Dividing by
        // the radius gives the farthest points length 1.
        var turn = Object.Rotation;
        for (var i = 0; i < shades.Length; i++)
            shades[i] = Light(Vector3.Transform(mesh!.Points[i] / mesh.Radius, turn)).ToSkia();
    }

    void Lay()
    {
        seenPlace = -1;
        if (mesh is null || sprite is null)
            return;
        // Spots are in sprite units, as Page and the effect's rectangle expect: 0.5, 0.25 on a
        // sprite of 200 by 100 becomes 100, 25.
        spots = new SKPoint[mesh.Spots.Length];
        for (var i = 0; i < spots.Length; i++)
            spots[i] = new SKPoint(mesh.Spots[i].X * sprite.Size.X, mesh.Spots[i].Y * sprite.Size.Y);
    }

    SKShader Page()
    {
        var place = sprite!.Frame;
        var source = sprite.Source;
        // Read from the last matrix to the first: the source moves to zero, is scaled, then moves
        // to the frame. With a source from 500 to 540 and a frame from 10 to 90, page x 510 lands
        // on 30.
        var fit = SKMatrix.CreateTranslation(place.Left, place.Top)
            .PreConcat(SKMatrix.CreateScale(place.Width / source.Width, place.Height / source.Height))
            .PreConcat(SKMatrix.CreateTranslation(-source.Left, -source.Top));
        return sprite.Page.Image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Paints.Smooth, fit);
    }
}
