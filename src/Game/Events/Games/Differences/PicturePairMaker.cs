/*
 * Builds the template of a picture pair from the id in its values. The id finds the table row with
 * the number of differences and also seeds PicturePair.Draw, so the same id gives the same pair.
 * The sprites and guests of each version are hung into their own image, and the areas that differ
 * become clickable FindAera nodes.
 */
using SkiaSharp;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Builds the pictures of a game of differences. Their number decides what is in them.</summary>
public sealed class PicturePairMaker : ITemplateBuilder
{
    const float Scale = 0.8f, GuestScale = 0.8f * Scale, BelowCounter = 38;

    public void Build(SceneObject template, IReadOnlyDictionary<string, string> values)
    {
        // A missing or non-numeric id throws here.
        var id = int.Parse(values["id"]);
        var row = CDManager.Data<FindDiffInfoTable>()?.FindDiffInfo.Find(row => row.Id == id);
        // Without a row the pair is drawn with no differences, so the pictures are equal and have
        // no areas.
        var pair = PicturePair.Draw(id, row?.DiffAmount ?? 0);
        if (Templates.Load("pieces/finder-picture")?.Copy(template) is not { } frame)
            return;
        template.Add<Box>().Size = frame.Box!.Size;
        frame.Name = "Frame";
        var item = frame.Get<DFinderItem>()!;
        Hang(item.ImageLeft, pair.Left);
        Hang(item.ImageRight, pair.Right);
        var areas = frame.Child("Picture/Areas")!;
        // The index is both the position in FindAeras and the AeraIndex, and finds and hints are
        // reported by it, so the two must stay equal.
        foreach (var (index, area) in pair.Areas.Index())
            item.FindAeras.Add(MakeArea(areas, area, index));
    }

    static void Hang(SceneObject picture, IEnumerable<PicturePair.Piece> pieces)
    {
        // Pieces arrive sorted by depth, and the children keep that order.
        foreach (var piece in pieces)
        {
            var node = MakeBox("Piece", picture, piece.Place, piece.Size);
            if (piece.Guest != "")
            {
                AddGuest(node, piece);
                continue;
            }
            // These images take no taps, which are meant for the areas.
            var image = node.Add<Image>();
            (image.Sprite, image.Mode, image.TakesTaps) = (Assets.Load<Sprite>(piece.Sprite), ImageMode.Simple, false);
            if (piece.Tint != "")
                image.Tint = Color.Parse(piece.Tint);
            if (piece.Hue != 0)
            {
                image.Material = "SpriteHue";
                image.Effect!["_Turn"] = piece.Hue;
            }
            if (piece.IsFlipped)
                node.LocalScale = new(-1, 1, 1);
        }
    }

    // Standing still, or the two pictures would differ in every gesture.
    static void AddGuest(SceneObject place, PicturePair.Piece piece)
    {
        var figure = new SceneObject("Guest", place) { LocalScale = new(GuestScale) };
        // Puts the figure's origin 38 below the lower edge of the piece: a height of 400 gives
        // (-200 - 38) * 0.8 = -190.4.
        figure.Add<Box>().Offset = new(0, (-piece.Size.Y / 2 - BelowCounter) * Scale);
        var rig = figure.Add<Rig>();
        (rig.File, rig.Look) = ("rigs/guest", piece.Guest);
    }

    static FindAera MakeArea(SceneObject parent, SKRect area, int index)
    {
        var node = Templates.Load("pieces/finder-area")!.Copy(parent);
        node.Name = $"Area{index}";
        Place(node.Box!, new(area.MidX, area.MidY), new(area.Width, area.Height));
        var found = node.Get<FindAera>()!;
        found.AeraIndex = index;
        return found;
    }

    static SceneObject MakeBox(string name, SceneObject parent, Vector2 place, Vector2 size)
    {
        var node = new SceneObject(name, parent);
        Place(node.Add<Box>(), place, size);
        return node;
    }

    static void Place(Box box, Vector2 place, Vector2 size)
    {
        box.Size = size * Scale;
        // Turns y from down to up and counts from the centre: (100, 200) becomes (100, 300) * 0.8
        // = (80, 240).
        box.Offset = new Vector2(place.X, PicturePair.Height / 2 - place.Y) * Scale;
    }
}
