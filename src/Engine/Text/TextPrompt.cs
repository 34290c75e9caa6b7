using System.Numerics;
using SkiaSharp;

namespace Tobrellan.Engine;

public enum PromptState
{
    Open,
    Done,
    Cancelled,
    Lost,       // the player turned to something else
}

/// <summary>
/// Asks the player for a text where there is no field: a line to write in at the bottom of the screen, above all else.
/// While an <see cref="InputField"/> is being written in, the prompt stays hidden.
/// </summary>
public sealed class TextPrompt : Component
{
    const float Width = 1800;
    const float Height = 130;

    static TextPrompt? current;

    InputField field = null!;

    public PromptState State { get; private set; }

    public string Text { get; private set; } = "";

    public bool IsVisible => State == PromptState.Open && Object.Shown;

    /// <summary>Opens the line with a text to begin with. One that is still open is lost.</summary>
    public static TextPrompt Ask(string text = "")
    {
        current.Live()?.Close();
        var other = Keys.Taker as InputField;
        var place = new SceneObject("TextPrompt") { Shown = false };
        place.KeepAcrossScenes();
        var prompt = current = place.Add<TextPrompt>();
        prompt.Text = text;
        prompt.Build(text);
        if (other != null)
        {
            prompt.Accompany(other);
            return prompt;
        }
        place.Shown = true;
        prompt.field.Begin();
        return prompt;
    }

    /// <summary>Takes the line away, as when the player turns to something else.</summary>
    public void Close() => End(PromptState.Lost);

    internal static void Reset() => current = null;

    // Stays before the camera, wherever that goes.
    public override void OnLateFrame() => Follow();

    void Follow()
    {
        var eye = Object.Get<Canvas>()!.Camera ?? Camera.Main;
        var scale = eye.HalfHeight * 2 / Screen.Height;
        Object.LocalScale = new Vector3(scale);
        Object.Position = eye.ToWorld(new Vector3(Screen.Width / 2, Height, 0));
    }

    void Build(string text)
    {
        var canvas = Object.Add<Canvas>();
        canvas.Layer = Layers.Names[^1];
        canvas.Order = int.MaxValue;
        canvas.Camera = World.Tagged("UICamera")?.Get<Camera>();
        Object.Add<HitTester>();
        Object.Add<Box>().Size = new Vector2(Width, Height);
        Object.Add<PromptPlate>();
        var label = new SceneObject("Text", Object).Add<Label>();
        label.Box.Fill(40);
        label.Align = TextAlign.Left;
        label.Size = 52;
        label.Tint = Color.Parse("#5a3a2e");
        field = Object.Add<InputField>();
        field.Label = label;
        field.Text = text;
        field.Done.Add(written => TakeEnd(field, written));
        Follow();
    }

    // The player writes in a field of the game; the hidden prompt ends with it.
    void Accompany(InputField other)
    {
        other.Done.Add(End);

        void End(string written)
        {
            other.Done.Remove(End);
            TakeEnd(other, written);
        }
    }

    void TakeEnd(InputField from, string written)
    {
        if (State == PromptState.Open)
            Text = written;
        End(from.WasCancelled ? PromptState.Cancelled : from.WasEntered ? PromptState.Done : PromptState.Lost);
    }

    void End(PromptState state)
    {
        if (State != PromptState.Open)
            return;
        State = state;
        Object.Destroy();
    }
}

/// <summary>The prompt's cream plate.</summary>
sealed class PromptPlate : Graphic
{
    static readonly SKPaint plate = new() { IsAntialias = true, Color = SKColor.Parse("#FFF8EA") };
    static readonly SKPaint rim = new() { IsAntialias = true, Color = SKColor.Parse("#A56B3C") };

    protected internal override void Draw(SKCanvas canvas, float alpha)
    {
        var outer = Bounds;
        canvas.DrawRoundRect(outer, 40, 40, rim);
        outer.Inflate(-7, -7);
        canvas.DrawRoundRect(outer, 33, 33, plate);
    }
}
