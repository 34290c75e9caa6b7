/*
 * Moves and turns the four corners of each glyph in place, so that a straight line of text follows
 * an arc. A radius of zero or a disabled component leaves the text straight.
 */
namespace Tobrellan.Game;

/// <summary>Bends a line of text along a circle: its ends hang lower, each letter turns with it.</summary>
public class AnnularCurvedText : Component, IGlyphEffect
{
    public int radius = 100;
    public float spaceCoff = 1;

    public void Change(GlyphQuads quads) => ModifyMesh(quads);

    public void ModifyMesh(GlyphQuads quads)
    {
        if (!Enabled || radius == 0)
            return;
        var corners = quads.Corners;
        for (var first = 0; first + 3 < corners.Count; first += 4)
        {
            var middle = (corners[first].Place + corners[first + 2].Place) / 2;
            // Distance along the line becomes an angle from the top of the circle. At radius 100
            // and spaceCoff 1, a letter at x 50 turns 0.5 radians clockwise and lands near x 48,
            // about 12 lower.
            var angle = MathF.PI / 2 - spaceCoff * middle.X / radius;
            var bend = Matrix4x4.CreateTranslation(-middle)
                * Matrix4x4.CreateRotationZ(angle - MathF.PI / 2)
                * Matrix4x4.CreateTranslation(MathF.Cos(angle) * radius, MathF.Sin(angle) * radius, 0);
            for (var i = first; i < first + 4; i++)
            {
                var corner = corners[i];
                var place = Vector3.Transform(corner.Place, bend);
                corner.Place = place with { Y = middle.Y + (place.Y - radius) };
                corners[i] = corner;
            }
        }
    }
}
