using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>
/// A picture in two versions, drawn by lot from rooms of the yacht and kitchens of the cities. Places count from the middle of its upper
/// edge, y down. Only what stands in <see cref="Areas"/> differs.
/// </summary>
public sealed class PicturePair
{
    public const float Width = 1562, Height = 1000;
    const float LeastSide = 120, LeastShown = 0.7f;
    const int MostRounds = 8;

    /// <summary>A part of the picture by its middle: a sprite, or a guest behind a counter.</summary>
    public sealed record Piece(string Sprite, Vector2 Place, Vector2 Size, float Depth, bool IsFlipped = false, string Tint = "", float Hue = 0, string Guest = "")
    {
        /// <summary>What may be done to it.</summary>
        internal Func<Piece, Piece?>[] Changes { get; init; } = [];

        internal SKRect Bounds => SKRect.Create(Place.X - Size.X / 2, Place.Y - Size.Y / 2, Size.X, Size.Y);
    }

    /// <summary>The second one for a piece of the first, null where it is missing.</summary>
    readonly Dictionary<Piece, Piece?> changed = new(ReferenceEqualityComparer.Instance);
    readonly List<Piece> pieces = [];
    readonly Dice dice;

    public List<SKRect> Areas { get; } = [];

    public IEnumerable<Piece> Left => pieces.OrderBy(static piece => piece.Depth);

    public IEnumerable<Piece> Right => Left.Select(piece => changed.GetValueOrDefault(piece, piece)).OfType<Piece>();

    static SKRect Frame => SKRect.Create(-Width / 2, 0, Width, Height);

    PicturePair(int seed) => dice = Rand.New(seed * 7919);

    public static PicturePair Draw(int seed, int differences)
    {
        var pair = new PicturePair(seed);
        var stage = PictureStage.Choose(seed, pair.dice);
        pair.pieces.AddRange(stage.Pieces);
        pair.Change(stage.Pieces, differences / 2);
        for (var round = 0; round < MostRounds && pair.Areas.Count < differences; round++)
        {
            pair.Scatter(stage);
            pair.Change([.. pair.pieces.Except(stage.Pieces)], differences);
        }
        return pair;
    }

    // Small things on free places; what has changed already stays in view.
    void Scatter(PictureStage stage)
    {
        List<SKRect> taken = [.. Areas, .. pieces.Where(piece => piece.Guest != "" || !stage.Pieces.Contains(piece)).Select(static piece => piece.Bounds)];
        foreach (var thing in stage.Things(dice))
        {
            var room = SKRect.Inflate(thing.Bounds, 8, 8);
            if (!Frame.Contains(room) || taken.Exists(room.IntersectsWith))
                continue;
            taken.Add(room);
            pieces.Add(thing);
        }
    }

    void Change(IReadOnlyList<Piece> candidates, int differences)
    {
        foreach (var piece in Shuffle(candidates))
        {
            if (Areas.Count >= differences)
                return;
            if (piece.Changes.Length == 0 || changed.ContainsKey(piece) || !IsInView(piece))
                continue;
            var other = piece.Changes[dice.Int(0, piece.Changes.Length)](piece);
            if (other is not null && other.Place != piece.Place && !IsFree(other.Bounds, piece))
                continue;
            var area = SKRect.Union(piece.Bounds, other?.Bounds ?? piece.Bounds);
            area.Inflate(Math.Max(4, (LeastSide - area.Width) / 2), Math.Max(4, (LeastSide - area.Height) / 2));
            area.Intersect(Frame);
            if (Areas.Exists(area.IntersectsWith))
                continue;
            Areas.Add(area);
            changed[piece] = other;
        }
    }

    // For what moves there.
    bool IsFree(SKRect place, Piece mover) => Frame.Contains(place) && !pieces.Exists(other => other != mover && other.Depth >= PictureStage.OnTop && place.IntersectsWith(other.Bounds));

    bool IsInView(Piece piece)
    {
        var whole = piece.Bounds;
        var shown = Overlap(whole, Frame) / Area(whole);
        foreach (var other in pieces)
        {
            if (other.Depth > piece.Depth && other.Changes.Length > 0)
                shown -= Overlap(whole, other.Bounds) / Area(whole);
        }
        return shown >= LeastShown;
    }

    IEnumerable<Piece> Shuffle(IReadOnlyList<Piece> list)
    {
        Piece[] order = [.. list];
        for (var i = order.Length - 1; i > 0; i--)
        {
            var other = dice.Int(0, i + 1);
            (order[i], order[other]) = (order[other], order[i]);
        }
        return order;
    }

    static float Overlap(SKRect one, SKRect other) => one.IntersectsWith(other) ? Area(SKRect.Intersect(one, other)) : 0;

    static float Area(SKRect rect) => rect.Width * rect.Height;
}
