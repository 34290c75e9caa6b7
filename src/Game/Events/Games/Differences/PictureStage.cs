/*
 * Supplies the scenery and loose objects from which PicturePair makes its two versions. Choose
 * picks a yacht room or a kitchen by the seed, and the constructor fills Pieces with the fixed
 * parts. Things then offers loose candidates whenever PicturePair asks, which drops those that do
 * not fit. A piece carries its possible changes as functions, and one without any is never
 * altered. All draws come from one seeded Dice, so adding, removing or reordering a draw changes
 * the pictures of existing numbers.
 */
using Piece = Tobrellan.Game.PicturePair.Piece;

namespace Tobrellan.Game;

/// <summary>A place for pictures: its own parts, and the small things that may lie about in it.</summary>
abstract class PictureStage
{
    /// <summary>The depth at which small things begin.</summary>
    public const float OnTop = 5000;

    // Ready pictures. Those that look to one side can also be turned.
    protected static readonly string[] Lying = ["1f415", "1f408", "1f9f8", "26bd", "1f381", "1f4da", "1f3b8", "1f427", "1f422", "1f407", "1f986", "1f45c", "1f6f4", "1f682", "1f9fa", "1fab4", "1f335", "1f3c0", "1f986", "1f994", "1f392", "1f6fc", "1f9a2", "1f3ba"];
    protected static readonly string[] Flying = ["1f388", "1f98b", "1f426", "1f41d", "1fa81", "1f99c", "1f54a-fe0f", "1f3ee", "1f680", "1f41e", "1f989", "1f319"];
    protected static readonly string[] Served = ["food/apple", "food/bagel", "food/cheesecake", "food/cheese-wedge", "food/chicken-leg", "food/crab", "food/croissant", "food/cupcake", "food/doughnut", "food/fish", "food/grapes", "food/kiwi", "food/lemon", "food/layer-cake", "food/lobster-tail", "food/macarons", "food/nigiri", "food/pancakes", "food/pineapple", "food/pretzel", "food/pudding", "1fad6", "2615"];
    static readonly HashSet<string> turnable = ["food/cheese-wedge", "food/cheesecake", "food/chicken-leg", "food/fish", "food/layer-cake", "food/lobster-tail", "1f415", "1f408", "1f3b8", "1f407", "1f986", "1f6f4", "1f682", "1f994", "1f6fc", "1f9a2", "1f3ba", "1f426", "1fa81", "1f99c", "1f54a-fe0f", "1f680", "1f319", "1fad6", "1f9c0", "2615", "1f41f", "1f36d"];
    static readonly HashSet<string> pale = ["1f427", "26bd", "1f9a2", "1f54a-fe0f", "1f408", "1f407", "1f680", "2615"];   // turning their colours would hardly show
    /// <summary>
    /// These take the orange tint instead of the blue. It matters only for codes that are also in
    /// pale, as the others change hue.
    /// </summary>
    static readonly HashSet<string> dark = ["1f427", "26bd", "1f680"];
    const string Blue = "#4F9CFF", Orange = "#FF9A3C";
    const float OtherHue = 2.9f;

    public List<Piece> Pieces { get; } = [];

    public abstract IEnumerable<Piece> Things(Dice dice);

    /// <summary>
    /// Remainders 0 to 2 give a yacht and 3 or 4 a kitchen: 7 is a yacht, 8 a kitchen.
    /// </summary>
    public static PictureStage Choose(int seed, Dice dice) => seed % 5 < 3 ? new YachtStage(seed, dice) : new KitchenStage(seed, dice);

    /// <summary>A sprite at its own pivot.</summary>
    protected static Piece Part(string path, Vector2 at, float depth, float scale = 1)
    {
        var sprite = Assets.Load<Sprite>(path);
        // A sprite that fails to load gives a piece of zero size instead of an exception.
        var size = (sprite?.Size ?? default) * scale;
        var pivot = sprite?.Pivot ?? default;
        // Moves from the pivot to the middle, with y down: a sprite 200 high with its pivot at the
        // bottom centre gets its middle 100 above the given point.
        return new(path, at + new Vector2(0.5f - pivot.X, pivot.Y - 0.5f) * size, size, depth);
    }

    protected static Piece Thing(string code, Vector2 middle, float size, Dice dice)
    {
        var tint = dark.Contains(code) ? Orange : Blue;
        // Drawn once for each object, so the function below gives the same move whenever it is
        // called. A size of 158 moves by about 98 to the left or right.
        var way = dice.Int(0, 2) == 0 ? -0.62f : 0.62f;
        // The object may vanish, as null means missing from the second picture, change colour or
        // move sideways.
        List<Func<Piece, Piece?>> changes = [static _ => null, piece => pale.Contains(code) ? piece with { Tint = tint } : piece with { Hue = OtherHue }, piece => piece with { Place = piece.Place + new Vector2(way * size, 0) }];
        if (turnable.Contains(code))
            changes.Add(static piece => piece with { IsFlipped = !piece.IsFlipped });
        // A code with a slash names its own folder: food/apple becomes art/food/apple, while 26bd
        // becomes art/differences/26bd.
        return new($"art/{(code.Contains('/') ? "" : "differences/")}{code}", middle, new(size), OnTop + middle.Y) { Changes = [.. changes] };
    }

    /// <summary>
    /// Draws by position, so the order of the code arrays also decides what a number shows.
    /// </summary>
    protected static string Pick(string[] codes, Dice dice) => codes[dice.Int(0, codes.Length)];
}

/// <summary>A room of the yacht, furnished by lot.</summary>
sealed class YachtStage : PictureStage
{
    const int Looks = 3;
    const float Smallest = 130, Largest = 560;

    public YachtStage(int seed, Dice dice)
    {
        var rooms = YachtPlan.Shipped.Rooms;
        var room = rooms[seed % rooms.Length];
        // Shell parts get no changes, so they are never candidates and do not count as covering
        // others.
        foreach (var part in room.Shell)
            Pieces.Add(Part($"Assets/Home/HomeRes/Texture/Static/Room{room.Id}/shell-{part.Z}", default, part.Z));
        var main = dice.Int(1, Looks + 1);
        foreach (var item in room.Items)
        {
            // About one item in three draws its own look, which may turn out to be the main one
            // again.
            var look = dice.Int(0, 3) == 0 ? dice.Int(1, Looks + 1) : main;
            // The next look in a circle, 1 to 2, 2 to 3 and 3 to 1, so it always differs from the
            // current one.
            var other = look % Looks + 1;
            Piece Look(int number) => Part(YachtItem.PathOf(room.Id, item.Name, number), new(item.At[0], item.At[1]), item.Z);
            var piece = Look(look);
            // Only items with enough skins and sides between 130 and 560 may change; tiny ones
            // would be hard to see and huge ones would fill the picture.
            var isThing = item.Skins.Length >= Looks && Math.Min(piece.Size.X, piece.Size.Y) >= Smallest && Math.Max(piece.Size.X, piece.Size.Y) <= Largest;
            Pieces.Add(piece with { Changes = isThing ? [static _ => null, _ => Look(other)] : [] });
        }
    }

    public override IEnumerable<Piece> Things(Dice dice)
    {
        // At x = 690, half the size and the margin of 8 reach 777, still within the half width of
        // 781.
        for (var i = 0; i < 9; i++)
            yield return Thing(Pick(Lying, dice), new(dice.Float(-690, 690), dice.Float(800, 915)), 158, dice);
        for (var i = 0; i < 7; i++)
            yield return Thing(Pick(Flying, dice), new(dice.Float(-690, 690), dice.Float(90, 420)), 140, dice);
    }
}

/// <summary>A restaurant with guests at the counter and dishes on the work table.</summary>
sealed class KitchenStage : PictureStage
{
    const int Looks = 3;
    const float Scale = 1000 / 1536f, Counter = 760 * Scale;

    static readonly Vector2 GuestSize = new(300, 400);

    static readonly string[] cities = ["los-angeles", "london", "hong-kong", "venice", "japan", "paris", "hawaii", "munich", "bangkok", "brazil", "moscow", "new-delhi", "mexico", "seoul", "copenhagen", "new-york"];
    static readonly string[] guests = ["maya", "dario", "edith", "oscar", "amara", "lily", "ken", "giulia", "marco", "hana", "riku", "camille", "luc", "leilani", "keoni", "greta", "sepp", "mali", "somchai", "bianca", "thiago", "anya", "boris", "priya", "arjun", "lupita", "diego", "ji-woo", "freja", "magnus", "jasmine", "tony"];
    static readonly float[] seats = [-632, -232, 169, 569];

    public KitchenStage(int seed, Dice dice)
    {
        // Numbers in the same group of five share a city: 3 and 4 give the first, 8 and 9 the
        // second, and 83 the first again.
        var room = $"art/rooms/{cities[seed / 5 % cities.Length]}/";
        var look = dice.Int(1, Looks + 1);
        Pieces.Add(Part($"{room}back-{look}", new(0, 500), 0, Scale));
        Pieces.Add(Part($"{room}front-{look}", new(0, 500), 100, Scale));
        var first = dice.Int(0, guests.Length);
        foreach (var (place, seat) in seats.Index())
        {
            // About one seat in five stays empty.
            if (dice.Int(0, 5) == 0)
                continue;
            // Seated guests are up to four neighbours in the list, and a replacement comes four
            // places later, so nobody appears twice.
            var other = guests[(first + place + seats.Length) % guests.Length];
            // Depth 50 lies between the back at 0 and the front at 100, so the front covers the
            // guest's lower part.
            Pieces.Add(new("", new(seat, Counter - GuestSize.Y / 2), GuestSize, 50, Guest: guests[(first + place) % guests.Length])
            {
                Changes = [static _ => null, piece => piece with { Guest = other }],
            });
        }
    }

    public override IEnumerable<Piece> Things(Dice dice)
    {
        for (var column = 0; column < 7; column++)
        {
            for (var row = 0; row < 2; row++)
            {
                // Fills about three cells in four. Columns are 210 apart, so dishes 145 wide,
                // shifted by up to 14 each, keep a gap of at least 37.
                if (dice.Int(0, 4) > 0)
                    yield return Thing(Pick(Served, dice), new(-630 + column * 210 + dice.Float(-14, 14), 725 + row * 175), 145, dice);
            }
        }
        for (var i = 0; i < 5; i++)
            yield return Thing(Pick(Flying, dice), new(dice.Float(-690, 690), dice.Float(90, 290)), 130, dice);
    }
}
