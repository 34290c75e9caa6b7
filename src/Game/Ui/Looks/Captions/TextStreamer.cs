/*
 * Parks the light at -300, then sends it to 200 past the caption's width in 3 seconds, looping;
 * without a caption on the parent it stays parked.
 */
namespace Tobrellan.Game;

/// <summary>A light that runs across the caption above it, over and over.</summary>
public class TextStreamer : Component
{
    const float Start = -300;
    const float Beyond = 200;

    public SceneObject flashTran = null!;

    public override void OnCreate()
    {
        flashTran.LocalPosition = new Vector3(Start, 0, 0);
        if (Object.Parent?.Get<Label>() is not { } caption)
            return;
        var width = 0f;
        foreach (var letter in caption.Text)
            width += caption.Advance(letter);
        // Letters can add up to more than the box holds; the narrower of the two counts.
        width = MathF.Min(width, caption.Box.Width);
        if (Object.Box is { } own)
            own.Width = width;
        flashTran.MoveLocalXTo(width + Beyond, 3).Loops();
    }
}
