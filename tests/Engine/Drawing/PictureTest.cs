/*
 * Gives the drawing tests their tools: helpers that build sprites, images and canvases in the
 * scene, and Draw, which runs one frame into a bitmap and hands it over as a Shot. A test sets up
 * a scene, draws, and asks the Shot for the colour at points in world units. Positions given to
 * Put and PutImage are in the units of the parent, so below a canvas 100 of them make one world
 * unit.
 */
using System.Numerics;
using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Drawing;

/// <summary>Draws small scenes and looks at single points of the picture.</summary>
public abstract class PictureTest : EngineTest
{
    /// <summary>
    /// The colour Draw clears to; a white picture cannot be told from it.
    /// </summary>
    protected const string Nothing = "#ffffff";

    /// <summary>A picture of one colour, or of several stripes from left to right.</summary>
    protected static Sprite Block(int width, int height, params string[] colors)
    {
        using var bitmap = new SKBitmap(width, height);
        for (var x = 0; x < width; x++)
        {
            // Whole-number division picks the stripe: with 3 colours over 60 pixels, x = 19 gives
            // 57 / 60 = 0 and x = 20 gives 1. At least one colour is needed.
            for (var y = 0; y < height; y++)
                bitmap.SetPixel(x, y, Color.Parse(colors[x * colors.Length / width]).ToSkia());
        }
        return SpriteOf(SKImage.FromBitmap(bitmap));
    }

    /// <summary>
    /// Source and Frame both take the whole image, so nothing counts as trimmed.
    /// </summary>
    protected static Sprite SpriteOf(SKImage image, Border border = default) => new()
    {
        Name = "block",
        Size = new Vector2(image.Width, image.Height),
        Source = image.Info.Rect,
        Frame = image.Info.Rect,
        Border = border,
        Page = new Page(image),
    };

    protected static SceneSprite Put(string name, Sprite sprite, float x, float y, float z = 0, SceneObject? parent = null)
    {
        var picture = new SceneObject(name, parent) { LocalPosition = new Vector3(x, y, z) }.Add<SceneSprite>();
        picture.Sprite = sprite;
        return picture;
    }

    /// <summary>A canvas as the game has it: 1 of its units is 0.01 in the world.</summary>
    protected static Canvas NewCanvas(string name = "UICanvas")
    {
        var canvas = new SceneObject(name) { LocalScale = new Vector3(0.01f) }.Add<Canvas>();
        canvas.Object.Add<Box>().Size = Screen.Size;
        return canvas;
    }

    protected static Image PutImage(string name, SceneObject parent, string color, float x, float y, float width, float height)
    {
        var image = new SceneObject(name, parent).Add<Image>();
        (image.Box.Offset, image.Box.Size, image.Tint) = (new Vector2(x, y), new Vector2(width, height), Color.Parse(color));
        return image;
    }

    /// <summary>Runs a frame and draws it on white.</summary>
    protected static Shot Draw(float scale = 0.5f)
    {
        // Not disposed here, because the Shot goes on reading it.
        var bitmap = new SKBitmap((int)(Screen.Width * scale), (int)(Screen.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.White);
        canvas.Scale(scale);
        // Time moves on by a sixtieth of a second with each Draw, which matters to whatever moves.
        Loop.Frame(1 / 60.0, canvas);
        return new Shot(bitmap, scale);
    }

    sealed class Page(SKImage image) : SpritePage
    {
        public override SKImage Image => image;
    }
}

/// <summary>A drawn frame. Points are world units from the middle of the view.</summary>
public sealed class Shot(SKBitmap bitmap, float scale)
{
    public SKBitmap Bitmap => bitmap;

    public string At(float x, float y)
    {
        // The world's y goes up and the bitmap's down, hence the minus. At scale 0.5 the point (1,
        // 1) lies 50 pixels right of the middle and 50 above it.
        var pixel = bitmap.GetPixel((int)((Screen.Width / 2 + x * 100) * scale), (int)((Screen.Height / 2 - y * 100) * scale));
        return $"#{pixel.Red:x2}{pixel.Green:x2}{pixel.Blue:x2}";
    }

    /// <summary>
    /// Compares byte for byte, so both shots must be drawn at the same scale.
    /// </summary>
    public bool Same(Shot other) => bitmap.Bytes.AsSpan().SequenceEqual(other.Bitmap.Bytes);

    public void Save(string path)
    {
        using var file = File.Create(path);
        bitmap.Encode(file, SKEncodedImageFormat.Png, 100);
    }
}
