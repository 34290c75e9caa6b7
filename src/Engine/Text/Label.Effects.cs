/*
 * Lets effects change the letters and turns the result into triangle meshes. MakeLetters calls
 * MakeMeshes instead of placing single letters when the object has enabled effects. For each look,
 * and last for the text itself, the letters become quads, pass through the effects and end as
 * meshes of one page each, which DrawMeshes draws in list order. Effects see y up, meshes have y
 * down.
 */
using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

public sealed partial class Label
{
    /// <summary>
    /// One working list for all labels, emptied for each look, so an effect cannot rely on its
    /// content after Change.
    /// </summary>
    static readonly GlyphQuads quads = new();

    readonly List<IGlyphEffect> effects = [];
    readonly List<Mesh> meshes = [];

    /// <summary>Letters of one page that effects have bent, in the box's own units, y down.</summary>
    readonly record struct Mesh(SKVertices Corners, GlyphPage Page);

    /// <summary>Lets the effects change the letters again, for those that move.</summary>
    public void MoveLetters() => LookChanged();

    void MakeMeshes()
    {
        for (var look = looks.Count - 1; look >= -1; look--)
        {
            quads.Corners.Clear();
            foreach (ref readonly var glyph in shape.All)
                AddQuad(glyph, look);
            foreach (var effect in effects)
                Guard.Run(effect.Change, quads, effect);
            BuildMeshes(look);
        }
    }

    void ClearMeshes()
    {
        // Vertices hold native memory, so they are freed before the list forgets them.
        foreach (var mesh in meshes)
            mesh.Corners.Dispose();
        meshes.Clear();
    }

    void AddQuad(in TextGlyph glyph, int look)
    {
        // Blanks and letters without a picture, such as emoji in an outline, still get four
        // corners, flat and without a page, so that the same index means the same letter for each
        // look.
        var cell = glyph.IsSpace ? default : FindCell(glyph, look, 0);
        var offset = look >= 0 && looks[look] is Shadow shadow ? shadow.Offset : default;
        var corner = Bounds;
        var x = corner.Left + glyph.X + offset.X;
        var y = -corner.Top - glyph.Y + offset.Y;
        // Cells count pixels downwards, the box canvas units upwards. At lettersScale 2, a cell
        // with Top -20 and height 24 reaches from y + 10 down to y - 2.
        var box = cell.Page is null
            ? new SKRect(x, y, x + glyph.Width * glyph.Size, y)
            : new SKRect(x + cell.Left / lettersScale, y - cell.Top / lettersScale, x + (cell.Left + cell.Source.Width) / lettersScale, y - (cell.Top + cell.Source.Height) / lettersScale);
        var color = ColorOf(look, glyph.Style, cell.Page?.Colored ?? false, Ink.A);
        AddCorner(box.Left, box.Top, cell.Source.Left, cell.Source.Top);
        AddCorner(box.Right, box.Top, cell.Source.Right, cell.Source.Top);
        AddCorner(box.Right, box.Bottom, cell.Source.Right, cell.Source.Bottom);
        AddCorner(box.Left, box.Bottom, cell.Source.Left, cell.Source.Bottom);

        void AddCorner(float x, float y, float sourceX, float sourceY) => quads.Corners.Add(new GlyphCorner
        {
            Place = new Vector3(x, y, 0),
            Color = color,
            Source = new Vector2(sourceX, sourceY),
            Page = cell.Page,
        });
    }

    void BuildMeshes(int look)
    {
        var triangles = new List<GlyphCorner>();
        quads.ToTriangles(triangles);
        // Cuts the triangles into runs of one page, as a mesh is drawn with one shader: letters on
        // pages A, A, B give 12 and 6 corners. Keeping the order, instead of gathering by page,
        // keeps later letters on top.
        for (int first = 0, end; first < triangles.Count; first = end)
        {
            var page = triangles[first].Page;
            for (end = first; end < triangles.Count && triangles[end].Page == page;)
                end++;
            if (page is null)
                continue;
            var places = new SKPoint[end - first];
            var sources = new SKPoint[end - first];
            var colors = new SKColor[end - first];
            for (var i = first; i < end; i++)
            {
                var corner = triangles[i];
                places[i - first] = new SKPoint(corner.Place.X, -corner.Place.Y);
                sources[i - first] = new SKPoint(corner.Source.X, corner.Source.Y);
                // Colours from effects count for the text alone; an outline or shadow takes its
                // own, faded by Ink.
                colors[i - first] = (look < 0 ? corner.Color : looks[look].Color.WithAlpha(looks[look].Color.A * Ink.A)).ToSkia();
            }
            meshes.Add(new Mesh(SKVertices.CreateCopy(SKVertexMode.Triangles, places, sources, colors), page));
        }
    }

    void DrawMeshes(SKCanvas canvas, float alpha)
    {
        foreach (var mesh in meshes)
        {
            // Ink's alpha is already in the corner colours, which Modulate multiplies with the
            // page, so only the outer alpha is added here.
            paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f));
            paint.Shader = mesh.Page.Shader;
            canvas.DrawVertices(mesh.Corners, SKBlendMode.Modulate, paint);
        }
        // DrawLetters uses the same paint and sets only its colour, so the shader must not stay
        // behind.
        paint.Shader = null;
    }

    /// <summary>
    /// Meshes carry the tint in their corners and must be made again; plain letters ask ColorOf at
    /// each draw.
    /// </summary>
    protected override void OnTintChanged()
    {
        if (effects.Count > 0)
            LookChanged();
    }
}
