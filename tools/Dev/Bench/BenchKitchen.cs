/*
 * Fills the scene with a chosen number of sprites and labels. Build first lays out the fixed
 * pieces, then adds foods until the number is reached, and last puts the labels on a canvas of
 * their own. Put turns positions from canvas units into the world's.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>A busy kitchen of the game's own pictures, to be measured.</summary>
static class BenchKitchen
{
    /// <summary>
    /// Count copies stand in a row, Step apart from middle to middle: the gauges are at 790, 1405,
    /// 2020 and 2635.
    /// </summary>
    readonly record struct Piece(string Path, float X, float Y, float Width, int Count = 1, float Step = 0);

    // Canvas units from the upper left corner to the middle of the first one.
    static readonly Piece[] pieces =
    [
        new("kitchen/wall-planks", 1365, 320, 2731),
        new("kitchen/window-copenhagen", 560, 306, 686, 3, 806),
        new("kitchen/floor-boards", 1365, 700, 2731),
        new("kitchen/bubble", 640, 430, 232, 4, 615),
        new("kitchen/gauge", 790, 480, 68, 4, 615),
        new("kitchen/gauge-green", 790, 498, 36, 4, 615),
        new("plate/plate", 640, 410, 141, 4, 615),
        new("kitchen/counter", 1365, 850, 2731),
        new("kitchen/bench-wood", 1365, 1240, 2731),
        new("device/cola-machine", 470, 880, 344),
        new("device/grill-3", 980, 950, 620, 2, 660),
        new("kitchen/clock", 840, 920, 64, 6, 220),
        new("plate/plate", 760, 1250, 181, 6, 215),
        new("plate/crate", 470, 1400, 300, 6, 336),
        new("ui/coin", 130, 90, 120),
        new("ui/bar-track", 460, 90, 520),
        new("ui/bar-fill-leaf", 400, 90, 380),
        new("ui/button-square-sea", 2610, 110, 200),
    ];

    static readonly string[] foods =
        ["food/apple", "food/croissant", "food/cupcake", "food/fries", "food/corn", "food/doughnut", "plate/glass"];

    public static void Build(int sprites, int labels)
    {
        // One counter runs through pieces and foods, so whatever comes later in the table gets a
        // higher Order.
        var order = 0;
        foreach (var piece in pieces)
            for (var i = 0; i < piece.Count; i++)
                Put(piece.Path, piece.X + i * piece.Step, piece.Y, piece.Width, order++);
        // The pieces make 48 sprites, and asking for fewer still gives 48. The remainders scatter
        // the foods without chance, so every run measures the same picture: number 48 is a glass
        // at x = 350 + 7152 % 2100 = 1202 and y = 880 + 3984 % 560 = 944.
        for (; order < sprites; order++)
            Put(foods[order % foods.Length], 350 + order * 149 % 2100, 880 + order * 83 % 560, 110, order);

        // This scale matches the hundred canvas units to a world unit that Put reckons with.
        var canvas = new SceneObject("UICanvas") { LocalScale = new Vector3(0.01f) }.Add<Canvas>();
        canvas.Layer = "DmUILayer";
        for (var i = 0; i < labels; i++)
        {
            var label = new SceneObject("price", canvas.Object).Add<Label>();
            // Eight labels to a row: number 9 is the second of the second row, at -820, -300.
            label.Box.Offset = new Vector2(i % 8 * 330 - 1150, i / 8 * 300 - 600);
            label.Box.Size = new Vector2(300, 80);
            (label.Text, label.Size) = ($"+{i * 731}", 52);
            label.Object.Add<Outline>();
        }
    }

    static void Put(string path, float x, float y, float width, int order)
    {
        var picture = new SceneObject(path).Add<SceneSprite>();
        picture.Sprite = Assets.Load<Sprite>($"art/{path}.png");
        picture.Order = order;
        // The origin moves from the upper left corner to the middle of the screen, and y turns to
        // point upwards.
        picture.Object.LocalPosition = new Vector3((x - Screen.Width / 2) / 100, (Screen.Height / 2 - y) / 100, 0);
        // One factor for both axes keeps the picture's proportions. Without a sprite there is no
        // width to divide by, and the scale stays as it is.
        if (picture.Sprite is { } sprite)
            picture.Object.LocalScale = new Vector3(width / sprite.Size.X);
    }
}
