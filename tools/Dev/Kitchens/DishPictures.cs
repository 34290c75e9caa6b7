/*
 * Draws sprites onto a canvas whose origin the caller has already put at the middle of the
 * picture. For orders and places, the visible sprites below a scene object are gathered, sorted by
 * their order and turned from world positions, y up, into canvas positions, y down. A lone sprite
 * skips the scene and is centred by its pivot. Both ways end in the same routine, which sets a
 * sprite down by its pivot. Menu and orders need a kitchen in scene.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Dev;

/// <summary>Draws the foods and orders of the running kitchen, in canvas units about (0, 0).</summary>
static class DishPictures
{
    public static readonly SKColor Paper = SKColor.Parse("#E9D8BC"), Bubble = SKColor.Parse("#FFF8EA");   // grounds of foods and of orders

    static readonly SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    static Kitchen Kitchen => (Kitchen)GameLogicManager.InScene!;

    /// <summary>Without sets: they are only their parts on a stand.</summary>
    public static List<int> Menu() => Cook.Menu(region: Kitchen.File.region).FindAll(dish => CDManager.Data<DishInfoTable>().GetDishSub(dish) is not { Count: > 1 });

    /// <summary>The dish as a guest's bubble shows it.</summary>
    public static void DrawOrder(SKCanvas canvas, int dish)
    {
        foreach (var picture in PicturesOf(Kitchen.ProductManager.CreateMenu(dish, new SceneObject("Bubble"))))
            Draw(canvas, picture, from: default);
    }

    /// <summary>What the player taps for a food, about its middle.</summary>
    public static void DrawPlace(SKCanvas canvas, SceneObject place)
    {
        var pictures = PicturesOf(place).ToList();
        // Low is the lower left corner with y up: a sprite 80 high with pivot Y 0.5, at height 10
        // and scale 1, begins at 10 - 40 = -30.
        var corners = pictures.ConvertAll(picture => (Low: At(picture) - (picture.Sprite!.Pivot * picture.Sprite.Size * picture.Object.Scale.X), Size: picture.Sprite.Size * picture.Object.Scale.X));
        // Aggregate without a seed throws on an empty list, so a place that shows nothing must
        // leave here.
        if (corners.Count == 0)
            return;
        var low = corners.Select(corner => corner.Low).Aggregate(Vector2.Min);
        var high = corners.Select(corner => corner.Low + corner.Size).Aggregate(Vector2.Max);
        foreach (var picture in pictures)
            Draw(canvas, picture, from: (low + high) / 2);
    }

    static IEnumerable<SceneSprite> PicturesOf(SceneObject thing)
    {
        var pictures = new List<SceneSprite>();
        thing.AllBelow(pictures);
        return pictures.Where(picture => picture is { Enabled: true, Sprite: not null }).OrderBy(picture => picture.Order);
    }

    // In canvas units, y up
    static Vector2 At(SceneSprite picture) => new Vector2(picture.Object.Position.X, picture.Object.Position.Y) * 100;

    static void Draw(SKCanvas canvas, SceneSprite picture, Vector2 from) =>
        Draw(canvas, picture.Sprite!, (At(picture) - from) * new Vector2(1, -1), picture.Object.Scale.X);

    public static void DrawCentred(SKCanvas canvas, Sprite sprite)
    {
        const float larger = 1.25f;
        // Offsets the pivot so that the middle lands on (0, 0): with pivot (0.5, 0) and height 80,
        // the pivot goes 0.5 * 80 * 1.25 = 50 down, and the picture reaches from -50 to 50.
        Draw(canvas, sprite, new Vector2(sprite.Pivot.X - 0.5f, 0.5f - sprite.Pivot.Y) * sprite.Size * larger, larger);
    }

    static void Draw(SKCanvas canvas, Sprite sprite, Vector2 at, float size)
    {
        canvas.Save();
        canvas.Translate(at.X, at.Y);
        canvas.Scale(size);
        // Pivots count from the bottom, the canvas from the top: pivot (0.5, 0) of a 100 by 80
        // sprite shifts it by (-50, -80), which puts its bottom middle on "at".
        canvas.Translate(-sprite.Pivot.X * sprite.Size.X, (sprite.Pivot.Y - 1) * sprite.Size.Y);
        canvas.DrawImage(sprite.Page.Image, sprite.Source, sprite.Frame, smooth);
        canvas.Restore();
    }
}
