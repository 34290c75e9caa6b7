/*
 * Builds a fixed scene that loads every part of the engine at once: rigs, texts, sprites, tweens
 * and components with work of their own. Build makes the canvas first, as the texts hang on it,
 * while guests and dishes stand in the world. Nothing is left to chance, so runs can be compared.
 */
using System.Numerics;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>A scene as busy as the busiest level.</summary>
static class BusyScene
{
    static readonly string[] foods = ["steak", "bun-top", "bacon", "avocado", "broccoli", "borscht", "apple", "bagel", "baguette", "aubergine"];

    /// <summary>Objects that do something in every frame and step, as customers and devices do.</summary>
    sealed class Worker : Component
    {
        float patience = 1;

        /// <summary>
        /// Falls by a hundredth of the frame's delta, so it takes about 100 units of Clock.Delta to
        /// get from 1 to below 0, where OnStep sets it back.
        /// </summary>
        public override void OnFrame() => patience -= Clock.Delta * 0.01f;

        public override void OnStep()
        {
            if (patience < 0)
                patience = 1;
        }
    }

    /// <summary>600 objects, 200 running tweens, 12 guests who move, 60 texts.</summary>
    public static void Build()
    {
        var canvas = Canvas();
        for (var i = 0; i < 12; i++)
            Guest(i);
        for (var i = 0; i < 60; i++)
            Text(canvas, i, outlined: i % 2 == 0);
        // With 12 guests and 60 texts these make the 600 objects; the canvas comes on top. Every
        // second dish, 264 in all, gets a Worker.
        for (var i = 0; i < 528; i++)
        {
            var dish = Dish(i, Grid(i, 44, 0.6f));
            if (i % 2 == 0)
                dish.Add<Worker>();
            // Only the first 200 dishes are tweened, 100 in scale and 100 in place; the other 328
            // keep still.
            if (i >= 200)
                continue;
            // Each tween has its own length, from 0.4 for dish 0 to 2.38 for dish 198 among those
            // that scale, so they do not all turn round in the same frame.
            if (i % 2 == 0)
                dish.ScaleTo(1.1f, 0.4f + i * 0.01f).Loops(-1, backAndForth: true);
            else
                dish.MoveLocalTo(dish.LocalPosition + Vector3.UnitY, 0.5f + i * 0.01f).Loops(-1, backAndForth: true);
        }
    }

    static SceneObject Canvas()
    {
        var canvas = new SceneObject("UICanvas") { LocalScale = new Vector3(1 / Screen.PerUnit) };
        canvas.Add<Box>().Size = Screen.Size;
        canvas.Add<Canvas>().Layer = "DmUILayer";
        return canvas;
    }

    static void Guest(int index)
    {
        // Twelve guests, two units apart, stand from -11 to 11 and so evenly about the middle.
        var guest = new SceneObject("guest") { LocalPosition = new Vector3(index * 2 - 11, -3, 0) };
        var rig = guest.Add<Rig>();
        rig.File = "rigs/guest";
        rig.Look = index % 2 == 0 ? "maya" : "cody";
        rig.Play("idle", 0);
    }

    static void Text(SceneObject canvas, int index, bool outlined)
    {
        var text = new SceneObject("text", canvas);
        var box = text.Add<Box>();
        box.Size = new Vector2(250, 60);
        // Ten texts to a row: number 13 is at 3 * 250 - 1100 = -350 and 1 * 220 - 600 = -380.
        box.Offset = new Vector2(index % 10 * 250 - 1100, index / 10 * 220 - 600);
        var label = text.Add<Label>();
        label.Font = "title";
        label.Size = 46;
        label.Text = $"{index * 37} gold";
        if (outlined)
            text.Add<Outline>();
    }

    static SceneObject Dish(int index, Vector3 place)
    {
        var dish = new SceneObject("dish") { LocalPosition = place, LocalScale = new Vector3(0.6f) };
        var picture = dish.Add<SceneSprite>();
        picture.Sprite = Assets.Load<Sprite>($"art/food/{foods[index % foods.Length]}");
        // A number of its own for each dish settles which of two overlapping ones is in front.
        picture.Order = index;
        return dish;
    }

    /// <summary>
    /// Dish 45 of 44 columns is in column 1 of row 1, at x = (1 - 22) * 0.6 = -12.6 and y = (1 - 5)
    /// * 1.2 = -4.8. The 528 dishes fill twelve rows.
    /// </summary>
    static Vector3 Grid(int index, int columns, float step) =>
        new((index % columns - columns / 2f) * step, (index / columns - 5) * 1.2f, 0);
}
