/*
 * Grows and trims tap areas so that neighbours share the table without overlapping. The
 * constructor does it all, in a fixed order: it takes a box from each place that has a HitShape,
 * Cover widens the boxes over the pictures, Part cuts overlapping pairs apart, and Apply writes
 * the results back to the shapes. Own keeps the box as it was at the start and steers the cuts,
 * while Box is the one that changes. Faults reports on both, for whoever edits the layout.
 */
using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>Shares the table out among what takes taps: the places of a device together cover its whole picture, and no two lie on each other.</summary>
public sealed class TapAreas
{
    const float shadow = 0.14f;   // around a drawing
    const float behind = 0.001f;   // its own places take their taps first
    const float smallest = 0.7f;
    const float mostOverlap = 0.4f;   // of the smaller one; more is a mistake of the layout

    static readonly SKRect boosters = new(-13.66f, -6.7f, -11.1f, -0.9f);

    readonly List<Area> areas = [];

    /// <summary>Boxes are in the world's units, with <c>Top</c> the lower edge.</summary>
    sealed class Area(PlaceRow row, SceneObject place, HitShape shape, SKRect own)
    {
        public readonly PlaceRow Row = row;
        public readonly SceneObject Place = place;
        public readonly HitShape Shape = shape;
        public readonly SKRect Own = own;
        /// <summary>
        /// Starts equal to Own, is widened by Cover and then cut by Part; Apply turns it back into
        /// the place's local units.
        /// </summary>
        public SKRect Box = own;
    }

    /// <summary>Fits the areas of all places that the player has.</summary>
    public TapAreas(Looks looks, List<(PlaceRow Row, string Look, SceneObject Place)> shown)
    {
        foreach (var (row, _, place) in shown)
        {
            // A place without a HitShape gets no area, yet it still reaches Cover below, where its
            // picture can widen the areas of its device.
            if (place.Get<HitShape>() is { } shape)
                areas.Add(new(row, place, shape, BoxOf(place, shape.Offset, shape.Size)));
        }
        foreach (var (row, look, place) in shown)
            Cover(row, place, looks.Area(look, "tap"));
        // Nearest pairs are cut first, as each cut changes the boxes that later pairs see. The
        // order rests on Own, which stays fixed, so the cuts cannot disturb it.
        foreach (var (one, other) in Pairs().OrderBy(pair => SKPoint.Distance(Middle(pair.One.Own), Middle(pair.Other.Own))))
            Part(one, other);
        areas.ForEach(Apply);
    }

    /// <summary>
    /// Final boxes in world units, after widening and cutting.
    /// </summary>
    public IEnumerable<SKRect> Boxes => areas.Select(area => area.Box);

    /// <summary>What the layout has to mend.</summary>
    public IEnumerable<string> Faults() =>
    [
        .. Pairs().Where(pair => Overlap(pair.One.Own, pair.Other.Own) > mostOverlap)
            .Select(pair => $"{pair.One.Row.Source}: the tap areas of {pair.One.Place.Name} and {pair.Other.Place.Name} overlap"),
        .. areas.Where(area => area.Box.IntersectsWith(boosters)).Select(area => $"{area.Row.Source}: the tap area of {area.Place.Name} reaches under the boosters"),
        .. areas.Where(area => Math.Min(area.Box.Width, area.Box.Height) < smallest).Select(area => $"{area.Row.Source}: {area.Place.Name} is too small to tap"),
    ];

    // A machine that takes taps lies below its own places.
    IEnumerable<(Area One, Area Other)> Pairs() =>
        areas.SelectMany((one, index) => areas.Skip(index + 1).Where(other => !IsWithin(one, other) && !IsWithin(other, one)).Select(other => (one, other)));

    /// <summary>
    /// Such a pair is left out of the cutting and of the overlap faults: the place must share the
    /// prop's device and have its origin inside the prop's own box.
    /// </summary>
    static bool IsWithin(Area place, Area machine) =>
        machine.Row.Kind == PlaceKind.prop && place.Row.Kind != PlaceKind.prop && place.Row.device == machine.Row.device && Holds(machine.Own, place);

    void Cover(PlaceRow row, SceneObject place, (Vector2 Middle, Vector2 Size)? stated)
    {
        var own = areas.Find(area => area.Place == place);
        // Shared pictures are those of a device's cups, and of a prop that takes no taps itself;
        // they widen the areas of the whole device instead of one.
        var isShared = row.device != 0 && (row.Kind == PlaceKind.cup || (own is null && row.Kind == PlaceKind.prop));
        // An area stated for a single place is final, so its picture must not widen it.
        if (stated is not null && !isShared)
            return;
        // Stated values are divided by the scale because BoxOf multiplies by it again.
        IEnumerable<SKRect> boxes = stated is var (middle, size) ? [BoxOf(place, middle / place.Scale.X, size / place.Scale.X)] : BodyOf(place);
        foreach (var box in boxes)
        {
            // A shared box goes to those places of the device whose origin lies in it. Otherwise
            // it goes to the place's own area, and to none if the place has no HitShape.
            foreach (var area in areas.Where(area => isShared ? area.Row.device == row.device && Holds(box, area) : area == own))
                area.Box = SKRect.Union(area.Box, box);
        }
    }

    static IEnumerable<SKRect> BodyOf(SceneObject place)
    {
        var pictures = new List<SceneSprite>();
        for (var level = 1; level <= 3; level++)
        {
            // Only the bodies shown at present count, but hidden pictures below them are included,
            // so parts that appear later are covered too.
            if (Kitchen.BodyOf(place, level) is { Shown: true } body)
                body.AllBelow(pictures, hidden: true);
        }
        foreach (var picture in pictures)
        {
            if (picture.Sprite is not { } sprite)
                continue;
            // 100 pixels make one unit, and the shadow is taken off on both sides: a sprite 200
            // wide gives 2 - 0.28 = 1.72.
            var size = sprite.Size / 100;
            // The pivot moves the middle: with a pivot of (0.5, 0) and a height of 2, the box is
            // centred 1 above the object.
            yield return BoxOf(picture.Object, (new Vector2(0.5f) - sprite.Pivot) * size, size - new Vector2(2 * shadow));
        }
    }

    // The border runs between the two, across the way in which they lie further apart.
    static void Part(Area one, Area other)
    {
        // Tested again for each pair, since an earlier cut may have parted these two already.
        if (!one.Box.IntersectsWith(other.Box))
            return;
        var (both, apart) = (SKRect.Intersect(one.Box, other.Box), Middle(other.Own) - Middle(one.Own));
        // Distances are weighed by size: 1 across with widths of 2 and 2 gives 0.25, 1.2 up with
        // heights of 4 and 4 gives 0.15, so the border is upright.
        if (MathF.Abs(apart.X) / (one.Own.Width + other.Own.Width) >= MathF.Abs(apart.Y) / (one.Own.Height + other.Own.Height))
        {
            var (left, right) = apart.X >= 0 ? (one, other) : (other, one);
            // Halfway between the facing edges of the own boxes, but kept within the overlap so
            // that neither box turns inside out. Edges at 2 and 3 give 2.5; if the overlap runs
            // from 1 to 2.2, the border is 2.2.
            left.Box.Right = right.Box.Left = Math.Clamp((left.Own.Right + right.Own.Left) / 2, both.Left, both.Right);
        }
        else
        {
            var (lower, upper) = apart.Y >= 0 ? (one, other) : (other, one);
            // Top is the lower edge here, so the lower box gives up its Bottom and the upper one
            // its Top.
            lower.Box.Bottom = upper.Box.Top = Math.Clamp((lower.Own.Bottom + upper.Own.Top) / 2, both.Top, both.Bottom);
        }
    }

    static void Apply(Area area)
    {
        var middle = area.Place.FromWorldPoint(new(area.Box.MidX, area.Box.MidY, area.Place.Position.Z));
        (area.Shape.Offset, area.Shape.Size) = (new(middle.X, middle.Y), new Vector2(area.Box.Width, area.Box.Height) / area.Place.Scale.X);
        if (area.Row.Kind == PlaceKind.prop)
            area.Place.LocalPosition += new Vector3(0, 0, behind);
    }

    static SKRect BoxOf(SceneObject thing, Vector2 offset, Vector2 size)
    {
        // Abs keeps the box upright when the object is mirrored by a negative scale.
        var (middle, half) = (thing.ToWorldPoint(new(offset, 0)), Vector2.Abs(size * thing.Scale.X) / 2);
        return new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
    }

    /// <summary>
    /// Tests the place's origin, not its tap area.
    /// </summary>
    static bool Holds(SKRect box, Area area) => box.Contains(area.Place.Position.X, area.Place.Position.Y);

    static SKPoint Middle(SKRect box) => new(box.MidX, box.MidY);

    /// <summary>
    /// A box of 1 by 1 that shares 0.5 by 1 with one of 2 by 2 gives 0.5 / 1 = 0.5, which is above
    /// mostOverlap.
    /// </summary>
    static float Overlap(SKRect one, SKRect other) =>
        one.IntersectsWith(other) && SKRect.Intersect(one, other) is var both ? both.Width * both.Height / Math.Min(one.Width * one.Height, other.Width * other.Height) : 0;
}
